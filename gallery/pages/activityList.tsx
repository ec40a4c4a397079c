/*
 * Shows the activity list with made-up readings, logs and notes: filled in two layouts, after a
 * failed load, while loading, and empty. The days are computed from the current date whenever a
 * filled sample is drawn, so they keep their distance from today. Nothing is loaded or saved, as
 * the handlers for more entries and for edits do nothing.
 */
import { type ActivityDay, type ActivityEntry } from '@zelto/experiences/activityList/ActivityEntry'
import { ActivityList } from '@zelto/experiences/activityList/ActivityList'
import { messages } from '@zelto/translations/messages'
import { addDays, dayKey } from '@zelto/utils/days'
import { intlFormatMessage } from '@zelto/utils/messages'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

const styles = StyleSheet.create({
  tall: { width: '100%', height: 720 },
  low: { width: '100%', height: 260 },
})

/**
 * The given fields are spread last and win over the defaults, so entry({ type: 'weight' }) would
 * still have '104' and 'mg/dl'. An entry of another type must therefore replace name, unitType and
 * value as well.
 */
const entry = (fields: Partial<ActivityEntry>): ActivityEntry => ({
  name: 'Glucose',
  type: 'glucose',
  createdOn: '7:05 AM',
  unitType: 'mg/dl',
  value: '104',
  verb: 'Logged',
  readingId: 1,
  ...fields,
})

/**
 * The count goes in negated: daysAgo(0) is the key of today, and daysAgo(9) that of the day nine
 * days before.
 */
const daysAgo = (count: number) => dayKey(addDays(new Date(), -count))

/**
 * One object per day, with the day's key as its single property and the newest day first. Within
 * today, too, the later entry comes first. Today's first entry sets readingId to 2, because the
 * default would give both entries 1.
 */
const makeDays = (): ActivityDay[] => {
  // Formatted inside the function, so the text is looked up at each call and not once when the
  // module loads.
  const synced = intlFormatMessage(messages.syncedResult)
  return [
    {
      [daysAgo(0)]: [
        entry({ readingId: 2, createdOn: '12:40 PM', glucoseMeasurementTime: 'BEFORE_MEAL', verb: synced }),
        entry({ glucoseMeasurementTime: 'FASTING' }),
      ],
    },
    {
      [daysAgo(1)]: [
        entry({ name: 'Ketones', type: 'ketone', unitType: 'mmol/L', value: '1.2', verb: synced }),
        entry({ name: 'Weight', type: 'weight', unitType: 'lbs', value: '208.4' }),
        entry({ name: 'Blood Pressure', type: 'blood_pressure', unitType: 'mm Hg', value: '120/80' }),
      ],
    },
    {
      [daysAgo(9)]: [
        entry({
          name: 'Daily Log',
          type: 'symptoms',
          unitType: '',
          value: 'Headache, Mood 3/4, Energy 2/4, Hunger 1/4',
        }),
        entry({
          name: 'Note',
          type: 'personal_note',
          unitType: '',
          value: 'Dinner was late, at my sister’s. A short walk before breakfast.',
        }),
      ],
    },
  ]
}

/**
 * Async, so a caller that awaits the save gets a promise that resolves at once.
 */
const save = async () => {}

/**
 * The empty list appears in three states: with an error, with loading set, and with neither.
 */
export const activityList: Page = {
  title: 'Activity list',
  samples: {
    'ActivityList: as in the history': () => (
      <View style={styles.tall}>
        <ActivityList
          inline
          data={makeDays()}
          nextLink="older"
          onLoadMore={() => {}}
          onBiomarkerEditPress={save}
        />
      </View>
    ),
    'ActivityList: as after a sync': () => (
      <View style={styles.tall}>
        <ActivityList
          centerDates
          isAllActivitiesEditable
          useWrapper={false}
          data={makeDays()}
          onBiomarkerEditPress={save}
        />
      </View>
    ),
    'ActivityList: a failed load': () => (
      <View style={styles.low}>
        <ActivityList data={[]} error={intlFormatMessage(messages.activityNotLoaded)} onLoadMore={() => {}} />
      </View>
    ),
    'ActivityList: loading, without entries': () => (
      <>
        <View style={styles.low}>
          <ActivityList loading data={[]} />
        </View>
        <View style={styles.low}>
          <ActivityList data={[]} />
        </View>
      </>
    ),
  },
}
