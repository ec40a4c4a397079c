/// <reference types="expo/types/global" />
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { useEffect } from 'react'
import { type Address, linkTo, replaceAddress, useAddress } from './address'
import { contents } from './contents'
import { FoundMessages, FoundPieces } from './found'
import { SectionView } from './SectionView'
import './gallery.css'

/**
 * Each keystroke rewrites the address and the field shows what comes back from it, so it keeps no
 * state of its own. Both searches are emptied before `[name]` is set, and that order matters:
 * typing `red` under `messages` while `find` holds `icon` leaves only `messages=red`.
 */
const SearchField = ({
  name,
  label,
  address,
}: {
  name: 'find' | 'messages'
  label: string
  address: Address
}) => (
  <label>
    {label}
    <input
      type="search"
      value={address[name]}
      onChange={({ target }) => replaceAddress({ ...address, find: '', messages: '', [name]: target.value })}
    />
  </label>
)

/** Every piece that screens are made of, in every state, in both languages, at the normal and the largest font size. */
export const Gallery = () => {
  // Read from the hash again at each `hashchange`, so a link or a keystroke is enough to draw the
  // page anew.
  const address = useAddress()
  const { page, at, find, messages, language, size } = address
  const isLargest = size === 'largest'
  // An unknown page key shows the first chapter instead of failing.
  const shown = contents.find(({ key }) => key === page) ?? contents[0]!
  // An address may open a page that stands far down in the list.
  useEffect(() => {
    // Runs once, after the first drawing. During a search no link in `nav` is current, and the
    // list stays where it is.
    document.querySelector('nav [aria-current=true]')?.scrollIntoView()
  }, [])
  // The words of a search are no dependency, so typing doesn't move the window.
  useEffect(() => {
    // `at` is the name of a component, which `SectionView` uses as the id of its heading. An empty
    // or unknown one finds nothing and leads to the top.
    const target = document.getElementById(at)
    if (target) target.scrollIntoView()
    else window.scrollTo(0, 0)
  }, [page, at])

  const renderMain = () => {
    // Messages win if an address carries both searches.
    if (messages) return <FoundMessages words={messages} />
    if (find) return <FoundPieces words={find} isLargest={isLargest} />
    return (
      <>
        <h2>{shown.title}</h2>
        {shown.sections.map(section => (
          <SectionView key={section.id} {...section} isLargest={isLargest} />
        ))}
      </>
    )
  }
  // The links for language and size spread the whole address and keep a search going; those in
  // `nav` leave out `find` and `messages`, so a click there ends it.
  return (
    <ZeltoContext theme={designTokens.base} locale={language}>
      <header>
        <h1>Zelto gallery</h1>
        <SearchField name="find" label="Components, icons, colours" address={address} />
        <SearchField name="messages" label="Messages" address={address} />
        <p>
          {Object.entries({ language: ['en', 'es'], size: ['normal', 'largest'] }).flatMap(([name, values]) =>
            values.map(value => (
              <a
                key={value}
                href={linkTo({ ...address, [name]: value })}
                aria-current={value === address[name as keyof Address]}
              >
                {value}
              </a>
            )),
          )}
        </p>
        <nav>
          {contents.map(({ key, title, sections }) => (
            <div key={key}>
              <a
                href={linkTo({ page: key, language, size })}
                aria-current={!find && !messages && shown.key === key}
              >
                {title}
              </a>
              {sections.flatMap(({ components }) =>
                components.map(({ name, path }) => (
                  <a
                    key={path + name}
                    href={linkTo({ page: key, at: name, language, size })}
                    className="name"
                  >
                    {name}
                  </a>
                )),
              )}
            </div>
          ))}
        </nav>
      </header>
      <main>{renderMain()}</main>
    </ZeltoContext>
  )
}
