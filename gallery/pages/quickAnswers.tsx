/*
 * Shows the lists and the badge of Quick Answers in a gallery page. The topic list gets topics
 * written here, whereas the resource rows are made from the app's own SUPPORT_TOPICS, so they
 * follow changes to that list. Selecting a topic calls a function that does nothing.
 */
import { AnimatedBadge } from '@zelto/app/screens/coaching/AnimatedBadge'
import { ResourceRow } from '@zelto/app/screens/coaching/answers/ResourceRow'
import { TopicsList } from '@zelto/app/screens/coaching/answers/TopicsList'
import { SUPPORT_TOPICS } from '@zelto/chat/resources/supportTopics'
import { noop } from '@zelto/utils/noop'
import { type StructuredChatTopic } from '@zelto/wire/structuredChat'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

const styles = StyleSheet.create({ wide: { width: '100%' } })

/**
 * One topic has two flows and the other a single one, and each kind of name occurs in a short and
 * a long form to show how the text wraps.
 */
const topics: StructuredChatTopic[] = [
  {
    topic_name: 'Blood meter',
    flows: [
      { flow_name: 'My meter does not sync', flow_code: 'meter_sync' },
      {
        flow_name:
          'My readings seem too high, although I have washed my hands and opened a new box of strips',
        flow_code: 'meter_readings',
      },
    ],
  },
  {
    topic_name: 'Supplies, deliveries and everything else that comes to you by mail',
    flows: [{ flow_name: 'Where is my order?', flow_code: 'order' }],
  },
]

export const quickAnswers: Page = {
  title: 'App: Quick Answers',
  largestFont: 1.4,
  samples: {
    TopicsList: () => (
      <View style={styles.wide}>
        <TopicsList topics={topics} handleOnTopicSelect={noop} />
      </View>
    ),
    // Two ids are in play: the title is a message with an id of its own, which serves as the React
    // key, while the topic's id goes to the row as a prop.
    ResourceRow: () => (
      <View style={styles.wide}>
        {SUPPORT_TOPICS.map(({ title, id }) => (
          <ResourceRow key={title.id} title={title} id={id} />
        ))}
      </View>
    ),
    AnimatedBadge: () => <AnimatedBadge isVisible />,
  },
}
