import { captureException } from '@zelto/platform/crashReporter'
import { useDismissed } from '@zelto/platform/navigation'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { getCommonProperties, logViewedEvent } from '../../analytics/events'
import { type ModalId } from '../../navigation/modalTable'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectIsAppForegrounded } from '../../store/slices/appState'
import { selectIsZeltoMeterAvailable } from '../../store/slices/zeltoMeter'
import { type MeterMachine, type MeterStep } from './meterMachines'

interface Options {
  modalId: ModalId
  /** Until then nothing happens. */
  isReady?: boolean
  /** What to report when the meter fails. */
  failure?: string
}

/** Runs a machine as long as its modal is open: it follows the meter, does what the rows say, and gives the step. */
export const useMeterMachine = (
  machine: MeterMachine,
  { modalId, isReady = true, failure = '' }: Options,
) => {
  const dispatch = useDispatch()
  const meter = useSelector(({ zeltoMeter }) => zeltoMeter)
  const { connectedSerialNumber, pairedSerialNumber, error, recordsStatus } = meter
  const isAvailable = useSelector(selectIsZeltoMeterAvailable)
  // Nobody listens to the meter while the person doesn't see the app.
  const isActive = useSelector(selectIsAppForegrounded) && isReady
  const [step, setStep] = useState<MeterStep>('looking')
  const [confirmedNumber, setConfirmedNumber] = useState<string>()
  const marks = useRef({ hasStarted: false, isFinished: false })

  // A modal that is closing still gets what happens to the meter, and would begin anew.
  const isOpen = useRef(true)
  useDismissed(() => {
    isOpen.current = false
  })

  const isConfirmed = confirmedNumber === connectedSerialNumber
  const evaluate = useEffectEvent(() => {
    if (!isOpen.current || !isActive || step === 'error') return
    const situation = { ...meter, ...marks.current, isConfirmed }
    const row = machine.find(({ when }) => when(situation))
    if (!row) return
    if (row.step) setStep(row.step)
    if (row.marks) marks.current[row.marks] = true
    const hasFailed = row.step === 'error'
    if (hasFailed) captureException(new Error(`${failure}: ${meter.error}`))
    const details = hasFailed && { permissionsGranted: true, meterError: meter.error }
    for (const element of row.viewed ?? [])
      logViewedEvent(element, { ...getCommonProperties(modalId), ...details })
    row.act?.(dispatch, situation)
  })
  // Not when only the discovered meter changes: its serial number follows at once.
  useEffect(
    () => evaluate(),
    [isActive, isAvailable, isConfirmed, connectedSerialNumber, pairedSerialNumber, error, recordsStatus],
  )

  return {
    step,
    setStep,
    confirm: () => setConfirmedNumber(connectedSerialNumber),
    serialNumber: connectedSerialNumber.trim(),
  }
}
