import { catalog } from '../catalog'

// Texts that the enrollment steps share, and those that only form schemas of the server name.
export const enrollmentBase = catalog({
  emailConfirmed: ['Email Confirmed!', '¡Correo electrónico confirmado!'],
  emailVerified: ['Your email address has been verified.', 'Tu dirección de email ha sido verificada.'],
  enterValidNameString: [
    "Name may include letters, spaces, -, and '",
    "El nombre puede incluir letras, espacios, - y '",
  ],
  calendlyErrorDescriptionWithLink: [
    'Our scheduling tool Calendly appears to be down. Please check back soon and try again. If you continue to see this message, please <l>contact support</l>.',
    'Parece que Calendly, nuestra herramienta para programar citas, no funciona en este momento. Vuelva a intentarlo en breve. Si sigue viendo este mensaje, <l>comuníquese con Soporte</l>.',
  ],
  consentFormsTitle: ['Consent Forms', 'Formularios de consentimiento'],
  roviviProfileTitle: ['Rovivi Profile', ''], // title of the app's screen

  approxHowOld: [
    'Approximately how old were you when you were diagnosed?',
    '¿Aproximadamente a qué edad recibió el diagnóstico?',
  ],
  hasTakenInsulin2: ['Prescribed Insulin', 'Insulina recetada'],
  insulinStartYear: ['Start year of taking insulin', 'Año de inicio de la administración de insulina'],
  insulinEndYear: ['End year of taking insulin', 'Año de finalización de la administración de insulina'],
  mustMakeSurgerySelection: [
    'You must either add at least one surgery or select "No".',
    'Debe agregar al menos una cirugía o seleccionar “No”.',
  ],
  fatherRovivi: ["Father's Health", 'Salud del padre'],
  motherRovivi: ["Mother's Health", 'Salud de la madre'],
  siblingRovivi: ["Siblings' Health", 'Salud de los hermanos'],
  deceased: ['Deceased', 'Ya falleció'],
  reaction: ['Reaction', 'Reacción'],
  mustMakeFoodSelection: [
    'You must either add at least one food allergy or select "No".',
    'Debe agregar al menos una alergia a alimentos o seleccionar “No”.',
  ],
  mustMakeMedSelection: [
    'You must either add at least one medication allergy or select "No".',
    'Debe agregar al menos una alergia a medicamentos o seleccionar “No”.',
  ],
  currentMedications: ['Current Medications', 'Medicamentos actuales'],
  mustMakeSelection: [
    'You must either add at least one entry or select "No".',
    'Debe agregar al menos un dato o seleccionar “No”.',
  ],
  faxNumber: ['Fax Number*', 'Número de fax'],

  invalidZip: ['Please enter a valid 5 digit zip code', 'Ingrese un código postal de 5 dígitos válido'],
  invalidWeight: ['Please enter a valid weight', 'Ingrese un peso válido'],
})
