import { catalog } from '../catalog'

export const meter = catalog({
  syncMeter: ['Sync meter', 'Sincronizar medidor'],
  meterLooking: ['Looking for meter', 'Buscando el medidor'],
  meterConnecting: ['Connecting', 'Conectando'],
  meterSyncing: ['Syncing in progress', 'Sincronización en curso'],
  lastSync: ['Last sync: {time}', 'Última sincronización: {time}'],
  lastSyncJustNow: ['just now', 'ahora mismo'],
  lastSyncNoneYet: ['none yet', 'ninguna todavía'],
  meterStatusNotPaired: ['No Paired Device', 'Ningún dispositivo vinculado'],
  pairMeter: ['Pair meter', 'Vincular medidor'],
  syncReminder: ['Time to sync your meter', 'Es hora de sincronizar su medidor'],
  syncReminderDetails: [
    "It's best to sync right after using your meter so your data is current. Make sure your meter is on and nearby.",
    'Lo mejor es sincronizar justo después de usar el medidor, para que sus datos estén al día. Asegúrese de que el medidor esté encendido y cerca.',
  ],

  pairMeterCalloutTitle: ['Connect your Zelto meter and app', 'Conecte su medidor Zelto con la aplicación'],
  pairMeterCalloutDescription: [
    'Automatically sync your glucose and ketone readings with the Zelto app. Set up bluetooth pairing to get started!',
    'Sincronice automáticamente sus lecturas de glucosa y cetonas con la aplicación de Zelto. ¡Vincule el medidor por Bluetooth para comenzar!',
  ],
  calloutReminderAlertTitle: ['Bluetooth Pairing Not Enabled', 'Vinculación por Bluetooth no activada'],
  calloutReminderAlertDescription: [
    'To enable bluetooth syncing for glucose and ketone readings at a later time, navigate to ‘Devices & Settings’ under the More (hamburger) menu.',
    'Para activar más adelante la sincronización por Bluetooth de sus lecturas de glucosa y cetonas, vaya a “Dispositivos y configuración” en el menú Más (el de las tres líneas).',
  ],

  calloutBluetoothPermissionsWarningTitle: [
    'Bluetooth Permissions Not Enabled',
    'Permisos de Bluetooth no activados',
  ],
  calloutBluetoothPermissionsWarningDescriptionAndroid: [
    'We no longer have permission to sync your meter via bluetooth. Tap on "Grant Permissions" button below.',
    'Ya no tenemos permiso para sincronizar su medidor por Bluetooth. Toque el botón “Otorgar permisos” que aparece abajo.',
  ],
  calloutBluetoothPermissionsWarningDescriptionIOS: [
    'We no longer have permission to sync your meter via bluetooth. Please re-enable this in settings.',
    'Ya no tenemos permiso para sincronizar su medidor por Bluetooth. Vuelva a activarlo en la configuración.',
  ],
  grantPermissions: ['Grant Permissions', 'Otorgar permisos'],
  goToSettings: ['Go to Settings', 'Ir a Configuración'],
  authorizeBluetoothTitle: ['Allow "Zelto" to use Bluetooth?', '¿Permitir que “Zelto” use Bluetooth?'],
  authorizeBluetoothDescription: [
    'To directly sync readings from your meter, you need to enable this in your device settings. Look for the toggle labeled "Bluetooth".',
    'Para sincronizar directamente las lecturas de su medidor, debe activar esta opción en la configuración de su dispositivo. Busque el interruptor “Bluetooth”.',
  ],
  authorizeMeterDescriptionAndroid: [
    'To directly sync readings from your meter, you need to enable this in your device settings. Under "Permissions", allow "Location" and "Nearby devices".',
    'Para sincronizar directamente las lecturas de su medidor, debe activar esta opción en la configuración de su dispositivo. En “Permisos”, permita “Ubicación” y “Dispositivos cercanos”.',
  ],
  turnOnBluetoothTitle: [
    'Turn on Bluetooth to connect to your meter',
    'Active el Bluetooth para conectarse a su medidor',
  ],
  turnOnBluetoothDescription: [
    'You need to enable Bluetooth and allow new connections on your device for this feature to work.',
    'Para usar esta función, active el Bluetooth y permita nuevas conexiones en su dispositivo.',
  ],

  meterLookingTitle: ['Looking for your meter', 'Buscando su medidor'],
  meterLookingDescription: [
    'Make sure your Zelto meter is powered on and nearby.',
    'Asegúrese de que su medidor Zelto esté encendido y cerca.',
  ],
  meterDetectedTitle: ['Meter discovered', 'Medidor encontrado'],
  meterDetectedDescription: [
    'Your Zelto app and meter are currently connecting. Please wait while the connection completes.',
    'Su aplicación de Zelto y su medidor se están conectando. Espere a que termine la conexión.',
  ],
  meterConfirmTitle: ['Confirm serial number', 'Confirme el número de serie'],
  meterConfirmDescriptionTop: [
    'Check that the serial number (SN) on the meter matches the number below.',
    'Verifique que el número de serie (SN) del medidor coincida con el número que aparece abajo.',
  ],
  meterConfirmDescriptionBottom: [
    'Not the meter you want to pair with?',
    '¿No es el medidor que desea vincular?',
  ],
  readSupportArticle: ['Read this support article', 'Lea este artículo de ayuda'],
  pairingMeterTitle: ['Pairing to meter', 'Vinculando el medidor'],
  pairingMeterDescription: [
    'Please keep the Zelto app open and your meter on while the devices connect.',
    'Mantenga abierta la aplicación de Zelto y encendido el medidor mientras se conectan.',
  ],
  meterSuccessTitle: ['Meter successfully paired', 'Medidor vinculado correctamente'],
  meterSuccessDescriptionTop: [
    'Your readings will automatically sync whenever you open the Zelto app and your meter is on.',
    'Sus lecturas se sincronizarán automáticamente cada vez que abra la aplicación de Zelto con el medidor encendido.',
  ],
  meterSuccessDescriptionBottom: [
    'It’s best to sync right after using your meter so we have up-to-date data.',
    'Lo mejor es sincronizar justo después de usar el medidor, para que tengamos datos actualizados.',
  ],
  meterPairingErrorTitle: ['Pairing issue detected', 'Hubo un problema al vincular el medidor'],
  meterPairingErrorDescriptionTop: [
    'Make sure your Zelto meter is powered on and nearby, then try pairing again.',
    'Asegúrese de que su medidor Zelto esté encendido y cerca, y vuelva a intentar vincularlo.',
  ],
  meterErrorDescriptionBottom: ['Need more support?', '¿Necesita más ayuda?'],

  meterSyncingTitle: ['Syncing records', 'Sincronizando las lecturas'],
  meterSyncingDescription: [
    'Your Zelto app and meter are currently connecting. Please wait while the connection completes.',
    'Su aplicación de Zelto y su medidor se están conectando. Espere a que termine la conexión.',
  ],
  meterConnectingErrorTitle: ['No meter detected', 'No se detectó ningún medidor'],
  meterConnectingErrorDescriptionTop: [
    'Make sure your Zelto meter is powered on and nearby.',
    'Asegúrese de que su medidor Zelto esté encendido y cerca.',
  ],

  meterPairedApproachingLimitTitle: [
    'Meter successfully paired but approaching data limit',
    'Medidor vinculado, pero cerca del límite de datos',
  ],
  meterConnectedApproachingLimitTitle: ['Please clear your meter data', 'Borre las lecturas de su medidor'],
  meterApproachingLimitDescription: [
    'Your meter successfully connected, but it is approaching the data limit. Follow 2 simple steps to reset your meter history.',
    'Su medidor se conectó correctamente, pero está cerca del límite de datos. Siga 2 pasos sencillos para borrar las lecturas del medidor.',
  ],
  seeNextSteps: ['See Step 1', 'Ver el paso 1'],
  addRecentReadingsTitle: [
    'Step 1: Add your most recent readings',
    'Paso 1: Agregue sus lecturas más recientes',
  ],
  addRecentReadingsDescription: [
    'To ensure all your data is retained, manually add your most recent readings to the Zelto app.',
    'Para conservar todos sus datos, agregue manualmente sus lecturas más recientes en la aplicación de Zelto.',
  ],
  addGlucoseReading: ['Add Glucose Reading', 'Agregar lectura de glucosa'],
  addKetoneReading: ['Add Ketone Reading', 'Agregar lectura de cetonas'],
  resetMeterHistoryTitle: ['Step 2: Reset your meter history', 'Paso 2: Borre las lecturas de su medidor'],
  manualResetMeterHistoryTitle: ['Reset your meter history', 'Borre las lecturas de su medidor'],
  resetMeterHistoryDescriptionTop: [
    'This will reset the meter history to zero readings and allow you to continue using Bluetooth syncing.',
    'Esto borrará todas las lecturas guardadas en el medidor. Así podrá seguir usando la sincronización por Bluetooth.',
  ],
  resetMeterHistoryDescriptionBottom: [
    'All your glucose and ketone data that is already in the Zelto app will be retained.',
    'Se conservarán todos los datos de glucosa y cetonas que ya están en la aplicación de Zelto.',
  ],
  resetMeter: ['Reset Meter', 'Borrar las lecturas'],
  resettingMeterHistoryTitle: ['Resetting meter history', 'Borrando las lecturas del medidor'],
  resettingMeterHistoryDescription: [
    'Please keep the Zelto app open and your meter on to complete this step.',
    'Mantenga abierta la aplicación de Zelto y encendido el medidor para completar este paso.',
  ],
  resettingMeterHistorySuccessTitle: ['Success!', '¡Listo!'],
  resettingMeterHistorySuccessDescriptionTop: [
    'Your meter history has been reset to zero. New readings will automatically sync whenever you open the Zelto app and your meter is on.',
    'Se borraron las lecturas de su medidor. Las lecturas nuevas se sincronizarán automáticamente cada vez que abra la aplicación de Zelto con el medidor encendido.',
  ],

  meterSyncSuccessTitleSingular: ['{num} meter reading synced!', '¡{num} lectura del medidor sincronizada!'],
  meterSyncSuccessTitlePlural: ['{num} meter readings synced!', '¡{num} lecturas del medidor sincronizadas!'],
  syncedReadings: ['Synced Readings', 'Lecturas sincronizadas'],
  meterSyncSuccessDescription: [
    'Zelto has predicted your glucose reading type(s), but you can edit it below.',
    'Zelto predijo el tipo de sus lecturas de glucosa, pero puede cambiarlo abajo.',
  ],
  meterSyncSuccessDescriptionStart: ['Zelto has predicted your ', 'Zelto predijo el '],
  meterSyncSuccessDescriptionGlucoseReadingTypes: [
    'glucose reading type(s)',
    'tipo de sus lecturas de glucosa',
  ],
  meterSyncSuccessDescriptionEnd: [', but you can edit it below.', ', pero puede cambiarlo abajo.'],
  meterSyncSafetyFeedbackLandingDescription: [
    'Click next for additional guidance.',
    'Toque “Siguiente” para ver más indicaciones.',
  ],
  meterSyncNoneTitle: ['No new readings found', 'No se encontraron lecturas nuevas'],
  meterSyncNoneDescription: [
    'To ensure new readings sync to the app, first conduct a test and then sync.',
    'Para que las lecturas nuevas se sincronicen con la aplicación, primero hágase una medición y luego sincronice.',
  ],
  syncAgain: ['Sync Again', 'Sincronizar de nuevo'],
  syncedResult: ['Synced', 'Sincronizado'],
  syncOfflineTitle: ['Your Zelto App is offline', 'Su aplicación de Zelto no tiene conexión'],
  syncOfflineDescription: [
    'The readings you just synced will automatically upload to Zelto when your app next connects to the internet.',
    'Las lecturas que acaba de sincronizar se enviarán automáticamente a Zelto la próxima vez que su aplicación se conecte a internet.',
  ],

  glucoseReadingTypesTitle: ['Glucose Reading Types', 'Tipos de lectura de glucosa'],
  glucoseReadingTypeFasting: ['Fasting', 'Ayuno'],
  glucoseReadingTypeFastingText: [
    'Glucose values taken at least 8 hours after last caloric intake (food or drink).',
    'Valores de glucosa medidos al menos 8 horas después de haber consumido calorías por última vez (alimentos o bebidas).',
  ],
  glucoseReadingTypeBeforeMeal: ['Before Meal', 'Antes de comer'],
  glucoseReadingTypeBeforeMealText: [
    'Glucose values taken just before eating (ideally 30 minutes or less prior to eating).',
    'Valores de glucosa medidos justo antes de comer (lo ideal es 30 minutos antes o menos).',
  ],
  glucoseReadingTypeAfterMeal: ['After Meal', 'Después de comer'],
  glucoseReadingTypeAfterMealText: [
    'Glucose values taken after eating (may include bedtime values).',
    'Valores de glucosa medidos después de comer (pueden incluir los valores de la hora de acostarse).',
  ],

  serialNumber: ['Serial Number (SN)', 'Número de serie (SN)'],
  meterStatusLabel: ['Status', 'Estado'],
  meterStatusPaired: ['Paired', 'Vinculado'],
  forgetThisDevice: ['Forget this device', 'Olvidar este dispositivo'],
  resetMeterHistory: ['Reset meter history', 'Borrar las lecturas del medidor'],
  meterPairedBoldText: ['Recently get a new meter?', '¿Recibió un medidor nuevo hace poco?'],
  meterPairedDescription: [
    'You first need to ‘Forget this device’ and then the Zelto app will ask to pair with your new meter.',
    'Primero toque “Olvidar este dispositivo”; después, la aplicación de Zelto le pedirá que vincule su medidor nuevo.',
  ],
  meterNotPairedBoldText: ['Meter not paired?', '¿Su medidor no está vinculado?'],
  meterNotPairedDescription: [
    'You first need to ‘Pair meter’ for glucose and ketone readings to automatically sync to the Zelto app.',
    'Primero toque “Vincular medidor” para que sus lecturas de glucosa y cetonas se sincronicen automáticamente con la aplicación de Zelto.',
  ],
  meterNeedHelpText: [
    'Need other help with your meter or automated syncing?',
    '¿Necesita más ayuda con su medidor o con la sincronización automática?',
  ],
  meterSupportArticleText: ['Read this support article', 'Lea este artículo de ayuda'],

  // The developers' screen. The labels of its buttons exist only in English.
  testReadingsCount: ['Meter Readings: {count}', 'Lecturas del medidor: {count}'],
  testReadingsNumber: ['Num Readings', 'Cantidad de lecturas'],
  testReadingsRandom: ['Random Values', 'Valores al azar'],
  testReadingType: ['Type', 'Tipo'],
  testReadingValue: ['Value', 'Valor'],
  testReadingDate: ['Date', 'Fecha'],
  testBadValue: [
    'Bad value, might cause sync error',
    'Valor incorrecto: podría causar un error al sincronizar',
  ],
  testBadDate: [
    'Bad date, might cause sync error',
    'Fecha incorrecta: podría causar un error al sincronizar',
  ],
  testOldDate: [
    'Dates before {year} will be considered today',
    'Las fechas anteriores a {year} se tomarán como la de hoy',
  ],
  takeReadingTest: ['Take Reading', ''],
  deleteRecordsTest: ['Data Limit with Paired Meter', ''],
  deleteRecordsUnpairedTest: ['Data Limit with Unpaired Meter', ''],
  syncMeterTest: ['Sync Meter', ''],
})
