type Ending = () => Promise<unknown>

const all: Ending[] = []

/** Has this done at each logout. It lets code that comes later forget what belongs to a session. */
export const atLogout = (end: Ending) => void all.push(end)

export const endings = () => all
