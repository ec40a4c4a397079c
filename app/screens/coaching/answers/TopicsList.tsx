/*
 * Shows topics as rows that unfold to their flows, with at most one unfolded at a time. The only
 * state is the index of the open topic. Choosing a flow folds the list and passes the flow's code
 * to the parent, which decides what happens with it.
 */
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { SeparatedList } from '@zelto/theme/SeparatedList'
import { Separator } from '@zelto/theme/Separator'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type StructuredChatTopic } from '@zelto/wire/structuredChat'
import { Fragment, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

/**
 * Shared by the rows of topics and of flows, so that both have the same minimum height and the
 * same padding unless the parent overrides it for the topics.
 */
const row: ViewStyle = {
  minHeight: Sizes.BTN_HEIGHT,
  paddingHorizontal: Sizes.GUTTER_SIZE_LARGE,
  paddingVertical: Space[3],
}
const styles = StyleSheet.create({
  topic: {
    ...row,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Space[4],
  },
  flow: { ...row, justifyContent: 'center' },
  flows: { backgroundColor: Colors.white },
  name: { flexShrink: 1 },
})

interface Props {
  /**
   * With null or an empty array the component renders nothing, so a parent that wants to show
   * loading or an error must do so itself.
   */
  topics: StructuredChatTopic[] | null
  /** Called with the code of the flow that the person has pressed. */
  handleOnTopicSelect: (flowCode: string) => void
  /**
   * Comes after `styles.topic` in the style array and therefore wins, for example with a
   * horizontal padding of 0. It doesn't reach the flows, which keep their padding.
   */
  categoryContainerStyle?: StyleProp<ViewStyle>
}

/**
 * The topics of the troubleshooting chat. A press on a topic shows its flows, the questions that the bot can help with, and
 * closes the topic that was open before.
 */
export const TopicsList = ({ topics, handleOnTopicSelect, categoryContainerStyle }: Props) => {
  // Undefined while all topics are closed. Being an index, it survives new topic objects or names
  // from the store, but it belongs to the position: if the order changes, another topic is open.
  const [openIndex, setOpenIndex] = useState<number>()
  const selectFlow = (flowCode: string) => {
    // Folds the list first, so that no topic is still open when the person comes back from the
    // chat.
    setOpenIndex(undefined)
    handleOnTopicSelect(flowCode)
  }
  // Must stay below `useState`, since React needs the same hooks in each render.
  if (!topics?.length) return null
  return (
    <View>
      {topics.map(({ topic_name, flows }, index) => {
        // With topic 0 open, a press on topic 1 sets 1, which closes 0 in the same render. Another
        // press on topic 1 sets undefined, which equals no index.
        const isOpen = index === openIndex
        return (
          <Fragment key={index}>
            <PressTarget
              aria-expanded={isOpen}
              pressedOpacity={0.5}
              onPress={() => setOpenIndex(isOpen ? undefined : index)}
              style={[styles.topic, categoryContainerStyle]}
            >
              <AppText bold style={styles.name}>
                {topic_name}
              </AppText>
              {/* Without a `View` around it, the icon would shrink beside a long text in browsers. */}
              <View>
                <FontIcon
                  name={isOpen ? 'chevron-up' : 'chevron-down'}
                  size={14}
                  color={Colors.oxygenBlue700}
                />
              </View>
            </PressTarget>
            <Separator />
            {isOpen && (
              <View style={styles.flows}>
                <SeparatedList>
                  {flows.map(({ flow_name, flow_code }) => (
                    <PressTarget
                      key={flow_code}
                      pressedOpacity={0.5}
                      onPress={() => selectFlow(flow_code)}
                      style={styles.flow}
                    >
                      <AppText>{flow_name}</AppText>
                    </PressTarget>
                  ))}
                </SeparatedList>
              </View>
            )}
          </Fragment>
        )
      })}
    </View>
  )
}
