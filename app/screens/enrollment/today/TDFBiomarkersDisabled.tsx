/*
 * Previews the biomarker tiles from a fixed list of samples; no readings are loaded here. A
 * skeleton holds the place until the whole page has loaded, then the header and one tile per
 * sample appear, each sized by the viewport that `BiomarkerTiles` passes down.
 */
import { SkeletonPlaceholder } from '@zelto/components/progress/SkeletonPlaceholder'
import { Colors } from '@zelto/theme/colors'
import { StyleSheet, View } from 'react-native'
import { BiomarkersHeader } from '../../today/biomarkers/BiomarkersHeader'
import { biomarkersSkeleton } from '../../today/biomarkers/biomarkersSkeleton'
import { BiomarkerTiles } from '../../today/biomarkers/BiomarkerTiles'
import { type SectionProps } from '../../today/useSectionLoad'
import { type ApplicantPage } from './ApplicantPage'
import { BiomarkerItem, type SampleAction } from './BiomarkerItem'

/**
 * Each `type` is also the React key of its tile, so it must stay unique in this list. The first
 * entry, for example, stands for glucose three times a week.
 */
const SAMPLE_ACTIONS: SampleAction[] = [
  { type: 'glucose', frequency: 3, cadence: 'week' },
  { type: 'ketone', frequency: 3, cadence: 'day' },
  { type: 'blood pressure', frequency: 3, cadence: 'week' },
  { type: 'symptom', frequency: 3, cadence: 'day' },
]

const styles = StyleSheet.create({ title: { color: Colors.carbonGray600 } })

/** Shows applicants the readings that they will log as patients. */
export const TDFBiomarkersDisabled = ({ allLoaded }: SectionProps<ApplicantPage>) => {
  if (!allLoaded) return <SkeletonPlaceholder layout={biomarkersSkeleton} />
  return (
    <View>
      <BiomarkersHeader textStyle={styles.title} />
      <BiomarkerTiles tabIndex={0}>
        {viewportSize =>
          SAMPLE_ACTIONS.map(action => (
            <BiomarkerItem key={action.type} action={action} viewportSize={viewportSize} />
          ))
        }
      </BiomarkerTiles>
    </View>
  )
}
