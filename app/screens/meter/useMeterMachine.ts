import { captureException } from '@zelto/platform/crashReporter'
import { useDismissed } from '@zelto/platform/navigation'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { shallowEqual } from 'react-redux'
import { getCommonProperties, logViewedEvent } from '../../analytics/events'
import { type ModalId } from '../../navigation/modalTable'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectIsAppForegrounded } from '../../store/slices/appState'
import { LAST_STEPS, type MeterMachine, type MeterStep, selectMeterState } from './meterMachines'

interface Options {
  modalId: ModalId
  /** False until the app may use the meter. Nothing is asked of the meter before that. */
  isReady?: boolean
  /** Begins the text of the crash report about an error of the meter. */
  failure: string
}

/**
 * Runs one of the tables in `meterMachines.ts` while its modal is open. Each time that the state of the meter changes, the
 * first row that fits decides which step the modal shows (`step`), and what is asked of the meter next.
 */
export const useMeterMachine = (machine: MeterMachine, { modalId, isReady = true, failure }: Options) => {
  const dispatch = useDispatch()
  // The same object until one of its fields changes.
  const meter = useSelector(selectMeterState, shallowEqual)
  const { error, connectedSerialNumber } = meter
  // Kept apart from `meter`, because a row must not run only because this identifier has changed (see `MeterSituation`).
  const discoveredDeviceIdentifier = useSelector(({ zeltoMeter }) => zeltoMeter.discoveredDeviceIdentifier)
  // Leaving the app ends the connection to the meter. No row may start another search before the person has returned.
  const isActive = useSelector(selectIsAppForegrounded) && isReady
  const [step, setStep] = useState<MeterStep>('looking')
  const [confirmedNumber, setConfirmedNumber] = useState<string>()

  // These two are refs because a change of the store may run the next row before React has applied a new state.
  const hasLooked = useRef(false)
  const isDismissed = useRef(false)
  // A dismissed modal ends the connection and stays mounted for a moment. The row for an idle meter would start another search
  // then.
  useDismissed(() => {
    isDismissed.current = true
  })

  const runFittingRow = useEffectEvent(() => {
    if (isDismissed.current || !isActive || LAST_STEPS.includes(step)) return
    const situation = { ...meter, discoveredDeviceIdentifier, hasLooked: hasLooked.current, confirmedNumber }
    const row = machine.find(({ when }) => when(situation))
    if (!row) return

    if (row.step) setStep(row.step)
    if (row.step === 'looking') hasLooked.current = true

    const hasFailed = row.step === 'error'
    if (hasFailed) captureException(new Error(`${failure}: ${error}`))
    // Always true: without the permissions, no row runs (`isReady`). Analytics expects the property all the same.
    const errorProperties = hasFailed && { permissionsGranted: true, meterError: error }
    for (const element of row.viewed ?? [])
      logViewedEvent(element, { ...getCommonProperties(modalId), ...errorProperties })

    row.act?.(dispatch, situation)
  })

  useEffect(() => runFittingRow(), [isActive, meter, confirmedNumber])

  return {
    step,
    /** For steps that follow a press, and not a change of the meter. */
    setStep,
    /** For the button by which the person says that the serial number is that of their meter. */
    confirm: () => setConfirmedNumber(connectedSerialNumber),
    serialNumber: connectedSerialNumber.trim(),
  }
}
