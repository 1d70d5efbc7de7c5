// Serves the finished build, or the copy of it at BUILD_URL.
import { createServer } from 'node:http';
import { networkInterfaces } from 'node:os';

// Without a fixed origin the adapter takes every request for https, and the origin check would refuse all posts
// of a browser on http. So a missing protocol header is filled in.
const protocolHeader = 'x-forwarded-proto';
if (!process.env.ORIGIN) {
	// The adapter takes an empty one for a faulty one.
	delete process.env.ORIGIN;
	process.env.PROTOCOL_HEADER ??= protocolHeader;
}
process.env.BODY_SIZE_LIMIT ||= '16M';

const { handler } = await import(`${process.env.BUILD_URL ?? '../build'}/handler.js`);
const port = Number(process.env.PORT || 3000);
const host = process.env.HOST || '0.0.0.0';

const server = createServer(async (request, response) => {
	request.headers[protocolHeader] ??= 'http';
	// Unheard, the error of a file that can't be read would end the process.
	response.on('pipe', (file) => file.on('error', () => response.destroy()));
	try {
		await handler(request, response, () => response.writeHead(404).end());
	} catch (error) {
		// At some headers the handler of static files throws, when it has already begun to answer.
		console.error(`${new Date().toISOString()} Request broken off: ${error.message}`);
		response.destroy();
	}
});
server.on('error', (error) => {
	const busy = error.code === 'EADDRINUSE';
	console.error(busy ? `Port ${port} is in use. Choose another one: PORT=3001 npm start` : error);
	process.exit(1);
});
server.listen(port, host, () => {
	const own = Object.values(networkInterfaces()).flat();
	const phone = own.find(({ family, internal }) => family === 'IPv4' && !internal);
	console.log(`Skolvana is at http://localhost:${port}`);
	if (phone && host === '0.0.0.0')
		console.log(`and for a phone in the same network at http://${phone.address}:${port}`);
});

for (const signal of ['SIGINT', 'SIGTERM']) {
	process.once(signal, () => {
		server.close(() => process.exit(0));
		server.closeIdleConnections();
		// A stream that is still open must not hold the process.
		setTimeout(() => process.exit(0), 5000).unref();
	});
}
