/*
 * Texts for writing, saving and finding personal notes, plus the notice that the care team does
 * not see them. The 300 in `noteCharacterLimit` is plain text, so a changed limit must be edited
 * here too. `noteHowToFind` and `noteNavigationLink` are two halves of one sentence, and neither
 * carries the space between them.
 */
import { catalog } from '../catalog'

/**
 * Shared by `noteDisclaimer` and `noteNotRead`, so both make the same promise in English. The
 * Spanish of `noteNotRead` is written separately and must be updated by hand when this changes. It
 * has to stay above the catalog, which reads it while the module loads.
 */
const NOT_READ = 'Your Zelto Care Team will not see your entries. These notes are for your personal use only.'

// Shown in English in both languages, except for `noteNotRead`.
export const personalNotes = catalog({
  noteLabel: ['Personal Notes', ''],
  notePlaceholder: ['Add a note', ''],
  noteCharacterLimit: ['Note can be 300 characters at most', ''],
  noteSaveButton: ['Save to History', ''],
  toastSuccess: ['Note saved', ''],
  toastCTA: ['View note', ''],
  noteInfoModalHeader: ['About Personal Notes', ''],
  noteDescription: [
    'Personal notes can help you track progress and reflect on how your daily decisions impact your biomarkers and overall health.',
    '',
  ],
  noteInfoListHeader: ['Consider using Personal Notes to track:', ''],
  noteSuggestionSpike: ['Foods that spike your blood sugar', ''],
  noteSuggestionStable: ['Foods that keep your blood sugar stable', ''],
  noteSuggestionExercise: ['How exercise impacts your biomarkers', ''],
  noteSuggestionMedication: ['Missed or adjusted medications', ''],
  noteSuggestionTracking: ["How you're tracking against your macros", ''],
  noteHowToFind: ['You can find your Personal Notes on the', ''],
  noteNavigationLink: ['Daily tab of your History.', ''],
  noteDisclaimer: [NOT_READ, ''],
  // Below the button, so that nobody writes here what the coach should know.
  noteNotRead: [
    NOT_READ,
    'Su equipo de atención no ve estas notas. Para avisarle de algo, escriba a su coach.',
  ],
})
