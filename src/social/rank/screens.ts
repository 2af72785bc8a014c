/*
 * Offers the ranking window under its class name.
 */
import { RankMediator } from './RankMediator';

export default { RankMediator };
