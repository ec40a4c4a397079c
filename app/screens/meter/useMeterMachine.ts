import { captureException } from '@zelto/platform/crashReporter'
import { useDismissed } from '@zelto/platform/navigation'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { getCommonProperties, logViewedEvent } from '../../analytics/events'
import { type ModalId } from '../../navigation/modalTable'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectIsAppForegrounded } from '../../store/slices/appState'
import { LAST_STEPS, type MeterMachine, type MeterStep } from './meterMachines'

interface Options {
  modalId: ModalId
  /** Until then nothing happens. */
  isReady?: boolean
  /** What to report when the meter fails. */
  failure: string
}

/**
 * Runs a machine as long as its modal is open: each time that the meter's state changes, it does what the row that fits
 * says. Gives the step to show.
 */
export const useMeterMachine = (machine: MeterMachine, { modalId, isReady = true, failure }: Options) => {
  const dispatch = useDispatch()
  const meter = useSelector(({ zeltoMeter }) => zeltoMeter)
  const { status, connectedSerialNumber, pairedSerialNumber, error, recordsStatus } = meter
  // Nobody listens to the meter while the person doesn't see the app.
  const isActive = useSelector(selectIsAppForegrounded) && isReady
  const [step, setStep] = useState<MeterStep>('looking')
  const hasLooked = useRef(false)
  const [confirmedNumber, setConfirmedNumber] = useState<string>()

  // Closing a modal ends the use of the meter. If the modal is still there by then, it mustn't look for the meter anew.
  const isOpen = useRef(true)
  useDismissed(() => {
    isOpen.current = false
  })

  const runFittingRow = useEffectEvent(() => {
    if (!isOpen.current || !isActive || LAST_STEPS.includes(step)) return
    const situation = { ...meter, hasLooked: hasLooked.current, confirmedNumber }
    const row = machine.find(({ when }) => when(situation))
    if (!row) return

    if (row.step) setStep(row.step)
    if (row.step === 'looking') hasLooked.current = true
    const hasFailed = row.step === 'error'
    if (hasFailed) captureException(new Error(`${failure}: ${error}`))
    const details = hasFailed && { permissionsGranted: true, meterError: error }
    for (const element of row.viewed ?? [])
      logViewedEvent(element, { ...getCommonProperties(modalId), ...details })
    row.act?.(dispatch, situation)
  })
  // `discoveredDeviceIdentifier` isn't among these: the serial number follows at once, and a step in between would flash by.
  useEffect(
    () => runFittingRow(),
    [isActive, status, confirmedNumber, connectedSerialNumber, pairedSerialNumber, error, recordsStatus],
  )

  return {
    step,
    setStep,
    confirm: () => setConfirmedNumber(connectedSerialNumber),
    serialNumber: connectedSerialNumber.trim(),
  }
}
