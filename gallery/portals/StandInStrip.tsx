import { Button } from '@zelto/components/buttons/Button'
import { type ReactNode } from 'react'

interface Props {
  /** What the portal would do now. */
  remark?: string
  /** `Choices` of what the page shows. */
  children?: ReactNode
}

/**
 * What stands in for the rest of a portal, above the page and apart from it. While it has a remark it stays in view, wherever
 * somebody has scrolled to. Without anything in it, nothing is shown.
 */
export const StandInStrip = ({ remark, children }: Props) => (
  <aside className="standIn" aria-label="Stand-in for the portal">
    <p role="status">{remark}</p>
    {children}
  </aside>
)

interface ChoicesProps {
  /** What is chosen, such as "Patient". */
  label: string
  /** The name of each choice, by its key. */
  choices: Record<string, string>
  chosen: string
  onChoose: (key: string) => void
}

/** A row of buttons that lead from one sample to another. */
export const Choices = ({ label, choices, chosen, onChoose }: ChoicesProps) => (
  <div role="group" aria-label={label}>
    <span aria-hidden>{label}</span>
    {Object.entries(choices).map(([key, name]) => (
      <Button
        key={key}
        size="small"
        intent="secondary"
        appearance={key === chosen ? 'solid' : 'outline'}
        aria-pressed={key === chosen}
        labelMessage={name}
        onPress={() => onChoose(key)}
      />
    ))}
  </div>
)
