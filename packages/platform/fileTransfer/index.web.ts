/** A browser keeps its downloads itself, where no page reaches them. */
export const disposeTransferSession = async (_id: string): Promise<void> => {}
