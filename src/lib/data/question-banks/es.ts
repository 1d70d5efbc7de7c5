/*
 * Gives Spanish its four practice banks, each without questions.
 */
import { questionBanks } from '$lib/data/bankAuthoring';

export default questionBanks('es', [{}, {}, {}, {}]);
