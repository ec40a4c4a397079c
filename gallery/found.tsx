/*
 * Shows what a search finds, either among the sections of the gallery and the rows of `looks` or
 * among the messages. Both ways go through `findRows`, which hands `find` the texts of each row,
 * and end in the same kind of list. The headings count everything found, while the lists are cut:
 * 70 messages give `Found: 70` and 50 rows.
 */
import { contents } from './contents'
import { find } from './find'
import { messageRows } from './messageRows'
import { looks, type Row } from './rows'
import { SectionView } from './SectionView'

const MOST_SECTIONS = 10
const MOST_ROWS = 50

/**
 * Sections whose samples name no component are left out here, so a search doesn't lead to those
 * samples.
 */
const sections = contents.flatMap(page => page.sections).filter(({ components }) => components.length > 0)

const Rows = ({ rows }: { rows: Row[] }) => (
  <ul className="rows">
    {rows.slice(0, MOST_ROWS).map(({ name, code, places = [], placeInForms, picture, texts = [] }) => (
      <li key={code}>
        {picture && <span className="picture">{picture}</span>}
        <b>{name}</b>
        <span>
          {[code, ...places].map(each => (
            <code key={each}>{each}</code>
          ))}
          {placeInForms && (
            <i>
              Forms package: <code>{placeInForms}</code>
            </i>
          )}
        </span>
        {texts.map(({ text, language, inForms }) => (
          <span key={text + language} lang={language}>
            <span>{text}</span>
            {inForms && <i>Forms package: {inForms}</i>}
          </span>
        ))}
      </li>
    ))}
  </ul>
)

/**
 * `code` isn't among the texts, so a word that stands only there finds nothing. Missing parts
 * count as empty.
 */
const findRows = (rows: Row[], words: string) =>
  find(
    rows,
    ({ name, places = [], placeInForms = '', texts = [] }) => [
      name,
      ...places,
      placeInForms,
      ...texts.flatMap(({ text, inForms = '' }) => [text, inForms]),
    ],
    words,
  )

export const FoundPieces = ({ words, isLargest }: { words: string; isLargest: boolean }) => {
  const rows = findRows(looks, words)
  // Labels are searched, but not the code of the samples. `find` puts the shortest matching text
  // first, so the cut below drops the sections with longer ones.
  const found = find(
    sections,
    ({ components, samples }) => [
      ...components.flatMap(({ name, comment }) => [name, comment]),
      ...samples.map(([label]) => label),
    ],
    words,
  )
  return (
    <>
      <h2 role="status">{`Found: ${found.length + rows.length}`}</h2>
      {found.slice(0, MOST_SECTIONS).map(section => (
        <SectionView key={section.id} {...section} isLargest={isLargest} />
      ))}
      <Rows rows={rows} />
    </>
  )
}

export const FoundMessages = ({ words }: { words: string }) => {
  const rows = findRows(messageRows, words)
  return (
    <>
      <h2 role="status">{`Found: ${rows.length}`}</h2>
      <Rows rows={rows} />
    </>
  )
}
