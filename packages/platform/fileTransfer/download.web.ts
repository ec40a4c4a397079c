const fail = async () => {
  throw new Error('A browser downloads and opens files by itself')
}

export const downloadFile: (
  address: string,
  sessionId: string,
  headers: Record<string, string>,
) => Promise<string> = fail

export const openFile: (uri: string, type: string) => Promise<void> = fail
