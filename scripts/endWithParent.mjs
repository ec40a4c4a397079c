// Ends this process soon after the one that started it, however that one ended: npm tells nobody when it is killed.
import { readFileSync } from 'node:fs'

/** Has every Node process that is started with it do the same. */
export const endWithParent = {
  NODE_OPTIONS: `${process.env.NODE_OPTIONS ?? ''} --import ${import.meta.url}`,
}

/** npm starts a command through a shell. On Linux that often stays and outlives npm, so its own parent counts too. */
const parents = () => {
  const { ppid } = process
  try {
    const status = readFileSync(`/proc/${ppid}/status`, 'utf8')
    return `${ppid} ${/^Name:\s+\w*sh$[^]*^PPid:\s+(\d+)/m.exec(status)?.[1]}`
  } catch {
    return String(ppid)
  }
}

/** Windows goes on naming a parent that has ended. */
const hasEnded = pid => {
  try {
    return !process.kill(pid, 0)
  } catch (error) {
    return error.code === 'ESRCH'
  }
}

const atFirst = parents()
setInterval(() => {
  if (parents() !== atFirst || hasEnded(process.ppid)) process.exit()
}, 300).unref()
