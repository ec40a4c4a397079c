import { catalog } from '../catalog'
import { SUPPORT_EMAIL } from '../names'

/** The orders of supplies and of the starter kit. */
export const supplyForms = catalog({
  'requestSuppliesForm.text.formTitle': ['Which supplies do you need?', ''],
  'requestSuppliesForm.text.formTitleHelper': [
    'We will send you a 90 day supply based on your logging frequency in the Zelto app.',
    '',
  ],
  'requestSupplies.label.ketoneStrips': ['Ketone Strips', 'Tiras de cetonas'],
  'requestSupplies.label.glucoseStrips': ['Glucose Strips', 'Tiras de glucosa'],
  'requestSupplies.label.lancets': ['Lancets', 'Lancetas'],
  'requestSupplies.label.alcoholSwabs': ['Alcohol Swabs', 'Toallitas con alcohol'],
  'requestSuppliesForm.text.shippingTitle': ['Shipping address', ''],
  'requestSuppliesForm.text.shippingInfo': [
    'Supplies will be sent via USPS, so please make sure you provide an address where USPS delivers.',
    '',
  ],
  'requestSuppliesForm.changeAddressButton': ['Change', 'Cambiar'],
  'requestSuppliesForm.errorText.submitErrorTitle': [
    'There was an error submitting the request form, please try again',
    'Hubo un error al enviar el formulario de solicitud. Inténtelo de nuevo.',
  ],
  'requestSupplies.label.submitButton': ['Submit', 'Enviar'],
  'requestSuppliesForm.successText.heading': ["You're all set!", ''],
  'requestSuppliesForm.successText.shippingDetails': [
    'Your order will ship within 1 business day. Tracking info will be emailed once it does.',
    '',
  ],

  // The address, in both orders.
  'requestSupplies.label.name': ['Name', 'Nombre'],
  'requestSupplies.label.address1': ['Street Address', 'Dirección'],
  'requestSupplies.label.address2': ['Apt / Unit #(optional)', 'Apto. / Unidad (opcional)'],
  'requestSupplies.label.city': ['City', 'Ciudad'],
  'requestSupplies.label.state': ['State', 'Estado'],
  'requestSupplies.state.search': ['Search State', 'Buscar estado'],
  'requestSupplies.label.zip': ['Zip Code', 'Código postal'],
  'requestSupplies.label.makeDefault': [
    'Make above address my main shipping address',
    'Usar esta dirección como mi dirección de envío principal',
  ],

  'supplyForms.error.streetRequired': ['Street Address is required', ''],
  'supplyForms.error.poBox': ['Street Address can not be a PO box', ''],
  'supplyForms.error.cityRequired': ['City is required', ''],
  'supplyForms.error.stateRequired': ['State is required', ''],
  'supplyForms.error.zipRequired': ['Zip Code is required', ''],
  'supplyForms.error.zipWrong': ['Zip Code should be 5 digits', ''],
  'supplyForms.error.supplyRequired': ['Please select at least one Supply', ''],
  'supplyForms.error.answerRequired': ['Please select yes or no', ''],

  'starterKitForm.text.formTitleHelper': [
    "Fill in the form below and we'll ship you the items you need.",
    '',
  ],
  'starterKitForm.text.bloodCuffTitle': ['Do you need a blood pressure cuff?', ''],
  'starterKitForm.text.bloodCuffInfo': [
    "If you already have one that you use at home, you don't need another.",
    '',
  ],
  'starterKitForm.text.scaleTitle': ["We'll send everyone a connected scale. Do you need an XL one too?", ''],
  'starterKitForm.text.scaleInfo': [
    "If you weigh over 440 pounds, we can send you a XL scale if you don't already have one (unlike our connected scale, it will not automatically upload your weight to the app).",
    '',
  ],
  'components.radio.label.yes': ['Yes', 'Sí'],
  'components.radio.label.no': ['No', 'No'],
  'starterKitForm.text.shippingTitle': ['Shipping address', ''],
  'starterKitForm.label.address2': ['Apt / Unit #', 'Apto. / Unidad'],
  'starterKitForm.label.address2Helper': ['(optional)', '(opcional)'],
  'starterKitForm.errorText.submitErrorTitle': [
    'There was an error submitting the request form, please try again',
    'Hubo un error al enviar el formulario de solicitud. Inténtelo de nuevo.',
  ],
  'starterKitForm.label.submitButton': ['Place Your Order', 'Hacer su pedido'],
  'starterKitForm.successText.heading': ["You're all set!", ''],
  'starterKitForm.successText.shippingDetails': [
    "Your order will ship within one business day and arrive in 3-5 business days. You'll be emailed tracking info once it ships.",
    '',
  ],
  'starterKitForm.successText.learnButton': ['Learn about starter kit', 'Conozca el kit de inicio'],
  starterKitTitle: ['Order Your Starter Kit', ''],

  'successScreen.text.heading': ['Success!', ''],
  'successScreen.text.description': ['Your Action was successful.', ''],
  'successScreen.text.needHelp': ['Need help?', '¿Necesita ayuda?'],
  'successScreen.text.supportEmail': [SUPPORT_EMAIL, ''],
  'successScreen.text.close': ['Close', 'Cerrar'],
})
