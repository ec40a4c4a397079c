type Ending = () => Promise<unknown>

const all: Ending[] = []

/** Runs the function at each logout. Code that is loaded later registers here, so that the logout needn't import it. */
export const atLogout = (end: Ending) => void all.push(end)

export const endings = () => all
