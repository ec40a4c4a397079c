import { navigateToHistory } from '../../../navigation/screens'

/** Opens the History tab where it shows the notes. */
export const viewNotes = () => navigateToHistory({ pageSwitch: { segment: 'daily' } })
