import { catalog } from '../catalog'

// What the patient is told after a change of the profile.
export const profileEdits = catalog({
  profileNotSaved: ['Failed to save profile changes', 'No se pudieron guardar los cambios de su perfil'],
  profileOutdated: [
    'We ran into a problem saving your profile changes. Please try again or exit and re-open the app.',
    'Tuvimos un problema al guardar los cambios de su perfil. Inténtelo de nuevo, o cierre la aplicación y vuelva a abrirla.',
  ],
  phoneNotValid: ['Phone number entered is not valid', 'El número de teléfono que ingresó no es válido'],
  phoneUpdated: [
    'Phone number updated. To confirm the new phone number, click on the link sent to your updated phone number.',
    'Se actualizó su número de teléfono. Para confirmarlo, toque el enlace que enviamos al número nuevo.',
  ],
  phoneVerified: ['Phone number verified', 'Número de teléfono verificado'],
  phoneNotVerified: ['Unable to verify phone number', 'No se pudo verificar el número de teléfono'],
  goalUpdated: ['Your goal has been updated', 'Se actualizó su meta'],
  preferredNameUpdated: ['Preferred Name updated successfully.', 'Se actualizó su nombre preferido.'],
  timezoneUpdated: ['Timezone updated successfully.', 'Se actualizó su zona horaria.'],
  languageUpdated: ['Primary Language updated successfully.', 'Se actualizó su idioma principal.'],
  emergencyContactUpdated: [
    'Emergency Contact updated successfully.',
    'Se actualizó su contacto de emergencia.',
  ],
  photoUpdated: ['Profile photo successfully updated!', '¡Se actualizó su foto de perfil!'],
  photoNotSaved: ['Failed to save profile photo', 'No se pudo guardar su foto de perfil'],
  applicantNotTransitioned: ['Failed to transition applicant', ''],
})
