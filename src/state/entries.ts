/**
 * Dispatched when state displayed by the entrances on the main screen changes: the growth quest, claimable tasks or
 * running activities. The entrances then read the state again.
 */
export const ENTRIES_UPDATE = 'ENTRIES_UPDATE';
