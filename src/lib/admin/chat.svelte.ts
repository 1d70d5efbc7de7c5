// The conversation with the manager agent, and the board votes in it.
import type { CrewHistoryMessage, VoteResult } from '$lib/data/apiRecords';
import { apiFetch } from '$lib/shell/apiClient';
import { cutText } from './format';
import { requestVote } from './requestVote';

/**
 * The prefix of an id tells where the message came from: u- typed, a- a reply, v- a vote, h- the
 * history. Replies and votes in progress are found again by their id.
 */
export interface CrewChatMessage {
	id: string;
	from: 'Du' | 'MR' | 'System';
	content: string;
	type?: 'vote-pending' | 'vote-result' | 'vote-error';
	voteData?: VoteResult;
}

const newConversationId = () => `conv-${Date.now()}`;

export class CrewChat {
	messages = $state<CrewChatMessage[]>([]);
	input = $state('');
	isStreaming = $state(false);
	isVoting = $state(false);
	conversationId = $state(newConversationId());
	isListOpen = $state(false);

	/**
	 * Raised by each load and each new chat. A loaded history is used only if its number is still
	 * the latest.
	 */
	#latestSwitch = 0;

	constructor(readonly scrollToEnd: () => void) {}

	get isBusy(): boolean {
		return this.isStreaming || this.isVoting;
	}

	/**
	 * Shows the typed message and an empty reply, which fills as the pieces arrive. isStreaming is
	 * set before the first wait, so a second press returns early. When the stream breaks off, the
	 * error is added after the text received so far.
	 */
	async sendCrewMessage(): Promise<void> {
		const message = this.input.trim();
		if (!message || this.isBusy) return;
		this.input = '';
		this.#add({ id: `u-${Date.now()}`, from: 'Du', content: message });
		this.isStreaming = true;
		const id = `a-${Date.now()}`;
		this.#add({ id, from: 'MR', content: '' });
		try {
			await this.#receiveReply(id, message);
		} catch (error) {
			this.#append(id, `\n[Fehler: ${(error as Error).message}]`);
		}
		this.isStreaming = false;
	}

	async #receiveReply(id: string, message: string): Promise<void> {
		// Kept from before the request, to notice afterwards whether the operator has switched.
		const conversationId = this.conversationId;
		const response = await apiFetch('/api/admin/crew/chat', {
			method: 'POST',
			body: { message, conversationId, stream: true }
		});
		if (!response.ok) {
			this.#change(id, { content: `[Fehler: ${response.status}]` });
			return;
		}
		// The operator may have gone on to another conversation meanwhile.
		if (this.conversationId === conversationId) {
			this.conversationId = response.headers.get('x-conversation-id') || conversationId;
		}
		// One decoder serves the whole reply, because a piece can end in the middle of a
		// character. With stream set it holds back the incomplete bytes until the next piece, and
		// the last call without input gives out what is left.
		const decoder = new TextDecoder();
		const reader = response.body!.getReader();
		for (let part = await reader.read(); !part.done; part = await reader.read()) {
			this.#append(id, decoder.decode(part.value, { stream: true }));
		}
		this.#append(id, decoder.decode());
	}

	/**
	 * Only another vote blocks this one, not a reply that is still streaming. The pending message
	 * is later turned into the result or the error, so a vote takes up one place in the chat.
	 */
	async requestBoardVote(proposal: string): Promise<void> {
		if (this.isVoting || !proposal) return;
		this.isVoting = true;
		const id = `v-${Date.now()}`;
		const content = `📊 BIGs analysieren...\n"${cutText(proposal, 150)}"`;
		this.#add({ id, from: 'System', type: 'vote-pending', content });
		try {
			const { status, result } = await requestVote(proposal, this.conversationId);
			this.#change(
				id,
				result
					? { type: 'vote-result', voteData: result, content: result.summary }
					: { type: 'vote-error', content: `[Voting-Fehler: ${status}]` }
			);
		} catch (error) {
			this.#change(id, { type: 'vote-error', content: `[Fehler: ${(error as Error).message}]` });
		}
		this.isVoting = false;
	}

	/** Of several conversations asked for, the last one counts. Without an answer the chat stays as it is. */
	async loadConversation(conversationId: string): Promise<void> {
		const request = ++this.#latestSwitch;
		const history = await fetchHistory(conversationId);
		if (!history || request !== this.#latestSwitch) return;
		this.conversationId = conversationId;
		this.messages = history.map(fromHistory);
		this.isListOpen = false;
		this.scrollToEnd();
	}

	startNewChat(): void {
		// Makes a history that is still on its way outdated, so it can't replace the new chat.
		this.#latestSwitch++;
		this.messages = [];
		this.conversationId = newConversationId();
		this.input = '';
		this.isListOpen = false;
	}

	#add(message: CrewChatMessage): void {
		this.messages.push(message);
		this.scrollToEnd();
	}

	/** Does nothing when the message has left the screen. */
	#change(id: string, change: Partial<CrewChatMessage>): void {
		// Looked up in the state array, because Svelte tracks changes to the proxies there and not
		// to the object that was passed to push.
		const message = this.messages.find((one) => one.id === id);
		if (message) Object.assign(message, change);
		this.scrollToEnd();
	}

	#append(id: string, text: string): void {
		const message = this.messages.find((one) => one.id === id);
		if (message) this.#change(id, { content: message.content + text });
	}
}

/**
 * A refusal, a lost connection and unreadable JSON all give null, on which the caller leaves the
 * chat alone.
 */
async function fetchHistory(conversationId: string): Promise<CrewHistoryMessage[] | null> {
	try {
		const query = `conversationId=${encodeURIComponent(conversationId)}`;
		const response = await apiFetch(`/api/admin/crew/history?${query}`);
		return response.ok ? await response.json() : null;
	} catch {
		return null;
	}
}

function fromHistory({ id, fromId, content, metadata }: CrewHistoryMessage): CrewChatMessage {
	// Any sender other than 'user' and 'system' is shown as 'MR'.
	const from = fromId === 'user' ? 'Du' : fromId === 'system' ? 'System' : 'MR';
	return { id: `h-${id}`, from, content, type: metadata?.type || undefined };
}
