import { SkeletonPlaceholder } from '@zelto/components/progress/SkeletonPlaceholder'
import { LatePressShield } from '@zelto/platform/navigation/LatePressShield'
import { GutterView } from '@zelto/theme/GutterView'
import { messages } from '@zelto/translations/messages'
import { View } from 'react-native'
import { fetchBiomarkerActions } from '../../../actions/fetchBiomarkerActions'
import { SectionNotLoaded } from '../../../components/notices/SectionNotLoaded'
import { SectionSpinner } from '../../../components/notices/SectionSpinner'
import { BIOMARKERS, kindOfReading } from '../../../readings/biomarkers'
import { isBlocking } from '../../../readings/QueuedReading'
import { useDispatch, useSelector } from '../../../store/hooks'
import { type PatientAction } from '../../../store/patientAction'
import { selectBiomarkerActionsByIdMap } from '../../../store/slices/biomarkerActions'
import { errorBiomarkersSelector } from '../../../store/slices/biometrics'
import { selectCurrentPlanDefinitionName } from '../../../store/slices/user'
import { type SectionProps, useDailySectionLoad } from '../useSectionLoad'
import { AddReadingButton } from './AddReadingButton'
import { BiomarkerItem } from './BiomarkerItem'
import { BiomarkerSaveErrorCallout } from './BiomarkerSaveErrorCallout'
import { BiomarkersHeader } from './BiomarkersHeader'
import { biomarkersSkeleton } from './biomarkersSkeleton'
import { BiomarkerTiles } from './BiomarkerTiles'
import { getFailedReadings } from './getFailedReadings'
import { getShownActions } from './getShownActions'

/**
 * The section has a button for other readings only while there are fewer tiles than this. All tiles count, also several for glucose at
 * different times.
 */
const NUMBER_OF_BIOMARKERS = Object.keys(BIOMARKERS).length

/**
 * The section of Today for readings, such as glucose or weight: a tile for each action that asks the patient for some, and a
 * notice for each reading that could not be sent.
 */
export const TDFBiomarkers = ({ allLoaded, ...section }: SectionProps) => {
  const dispatch = useDispatch()
  const { today, isLoading, hasFailed, tryAgain } = useDailySectionLoad(section, () =>
    dispatch(fetchBiomarkerActions()),
  )

  const plan = useSelector(selectCurrentPlanDefinitionName)
  const actions = Object.values(useSelector(selectBiomarkerActionsByIdMap))
  const shownActions = getShownActions(actions, plan)
  const failedReadings = getFailedReadings(useSelector(errorBiomarkersSelector), actions)

  const isBlocked = ({ type }: PatientAction) =>
    failedReadings.some(reading => isBlocking(reading) && kindOfReading(reading.type) === type)

  if (!allLoaded) return <SkeletonPlaceholder layout={biomarkersSkeleton} />
  const hasAddButton = shownActions.length < NUMBER_OF_BIOMARKERS
  return (
    <View>
      <BiomarkersHeader accessory={hasAddButton && <AddReadingButton />} />
      {actions.length ? (
        <BiomarkerTiles>
          {viewportSize =>
            shownActions.map(action => (
              <BiomarkerItem
                key={action.patientActionId}
                action={action}
                today={today}
                plan={plan}
                viewportSize={viewportSize}
                disabled={isBlocked(action)}
              />
            ))
          }
        </BiomarkerTiles>
      ) : (
        <GutterView fills={false}>
          {isLoading && <SectionSpinner />}
          {hasFailed && <SectionNotLoaded title={messages.biomarkersNotLoaded} tryAgain={tryAgain} />}
        </GutterView>
      )}
      <GutterView fills={false}>
        {failedReadings.map(reading => (
          <BiomarkerSaveErrorCallout key={reading.id} reading={reading} />
        ))}
        {/* A new notice moves the others, and "Delete" doesn't ask for confirmation. So with each change in their number, presses
            are ignored for a second. */}
        <LatePressShield key={failedReadings.length} />
      </GutterView>
    </View>
  )
}
