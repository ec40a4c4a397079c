import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { RadioInputList } from '@zelto/ui-kit/components/choice/radioLists'
import { wait } from '@zelto/utils/wait'
import { type ReactNode, useContext, useMemo, useState } from 'react'
import { View } from 'react-native'
import { makeEnrollmentClient } from './makeEnrollmentClient'

const ANSWER_MS = 300

/** What may become of a request, by the label of the button. */
const LINES: Record<string, () => Promise<unknown>> = {
  'A good line': () => wait(ANSWER_MS),
  'A slow line': () => wait(10 * ANSWER_MS),
  'Refuse all': () => wait(ANSWER_MS).then(() => Promise.reject({ status: 500 })),
  'Never answer': () => new Promise(() => {}),
}

/** The enrollment portal behind a line that can be made bad. */
const createLine = () => {
  let line = Object.keys(LINES)[0]!
  const send = () => LINES[line]!()
  const choose = (name: string) => {
    line = name
  }
  return { send, enrollmentClient: makeEnrollmentClient(send), choose }
}

interface Props {
  /** Gets what sends something to the server, and the name of the line: as a key it has everything loaded anew. */
  children: (send: () => Promise<unknown>, line: string) => ReactNode
}

/** Answers the samples inside it as the enrollment portal does, over a line that can be made bad. */
export const SampleLine = ({ children }: Props) => {
  const [{ send, enrollmentClient, choose }] = useState(createLine)
  const [chosen, setChosen] = useState(Object.keys(LINES)[0]!)
  const shared = useContext(ZeltoContextComponents)
  const context = useMemo(() => ({ ...shared, enrollmentClient }), [shared, enrollmentClient])
  return (
    <View style={{ width: '100%', gap: 24 }}>
      <RadioInputList
        variant="small"
        flexDirection="row"
        label="The line to the server"
        options={Object.keys(LINES).map(name => ({ value: name, label: name }))}
        value={chosen}
        onChange={name => {
          choose(String(name))
          setChosen(String(name))
        }}
      />
      <ZeltoContextComponents value={context}>{children(send, chosen)}</ZeltoContextComponents>
    </View>
  )
}
