/** Phones send any header to any server. */
export const canSendAnyHeader = () => true;
