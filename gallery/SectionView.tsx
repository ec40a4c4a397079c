import { type Section } from './contents'
import { type Component } from './sources'

// Where there is room for it, nobody has to ask for the properties.
const isWide = window.matchMedia('(min-width: 1200px)').matches

const ComponentNotes = ({ name, comment, importLine, properties, others }: Component) => (
  <div className="notes">
    <h3 id={name}>{name}</h3>
    <p>{comment}</p>
    <code>{importLine}</code>
    {properties.length + others.length > 0 && (
      <details open={isWide}>
        <summary>{`Properties of ${name}`}</summary>
        <dl>
          {properties.map(property => (
            <div key={property.name}>
              <dt>
                <code>
                  <b>{property.name}</b>
                  {`${property.isOptional ? '?' : ''}: ${property.type}`}
                </code>
              </dt>
              {property.comment && <dd>{property.comment}</dd>}
            </div>
          ))}
        </dl>
        {others.length > 0 && <p>{`And those of ${others.join(', ')}`}</p>}
      </details>
    )}
  </div>
)

/** What the sources say of some components, and their samples with the code of each. */
export const SectionView = ({
  components,
  samples,
  largestFont = 2,
  isLargest,
}: Section & { isLargest: boolean }) => (
  <section>
    {components.length > 0 && (
      <div>
        {components.map(component => (
          <ComponentNotes key={component.path + component.name} {...component} />
        ))}
      </div>
    )}
    {/* The browser has no font size that an app could follow, so the texts themselves are enlarged. */}
    <div className="samples" style={{ '--zoom': isLargest ? largestFont : 1 } as object}>
      {samples.map(([label, sample]) => (
        <div key={label}>
          <details>
            <summary>
              {label} <small>code</small>
            </summary>
            <pre>{sample.code}</pre>
          </details>
          <div className="sample">{sample()}</div>
        </div>
      ))}
    </div>
  </section>
)
