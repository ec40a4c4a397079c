import { actionContentIds, seriesContentIds } from '@zelto/experiences/contentIds'
import type { ActionContent, SeriesContent } from '../journey/content'
import type { Say } from '../language'

const actionIds = actionContentIds.LOCALHOST
const seriesIds = seriesContentIds.LOCALHOST

export const START_TREATMENT_ACTION = 'start-your-treatment'

/** The actions that lead an applicant through the enrollment. */
export const enrollmentActions = (say: Say) => {
  /**
   * Applicants check off the actions with `isCheckedOff` themselves. The app completes the others when it has received what they
   * ask for.
   */
  const actions: Record<string, Omit<ActionContent, 'id'> & { isCheckedOff?: boolean }> = {
    'complete-health-info': {
      title: say('Complete your health profile', 'Complete su perfil de salud'),
      contentType: 'task',
      minutes: 15,
      what: say('It helps us plan your treatment.', 'Nos ayuda a planear su tratamiento.'),
      // The health profile begins with questions about the person.
      link: '/enrollment/about-you',
    },
    'add-your-insurance-information': {
      title: say('Add your insurance information', 'Agregue la información de su seguro'),
      contentType: 'task',
      minutes: 5,
      what: say('Have your insurance card at hand.', 'Tenga a la mano su tarjeta del seguro.'),
      link: '/enrollment/eligibility',
    },
    'connect-with-an-enrollment-advisor': {
      title: say('Talk with your enrollment advisor', 'Hable con su asesor de inscripción'),
      contentType: 'task',
      minutes: 30,
      what: say('Choose a time that suits you.', 'Elija la hora que le convenga.'),
    },
    'start-your-labwork': {
      title: say('Start your lab work', 'Comience sus análisis de laboratorio'),
      contentType: 'task',
      minutes: 20,
      what: say('Find a lab near you.', 'Busque un laboratorio cerca de usted.'),
      link: '/enrollment/find-a-lab',
      isCheckedOff: true,
    },
    'optionally-start-your-labwork': {
      title: say(
        'Start your lab work, if you would like to',
        'Comience sus análisis de laboratorio, si lo desea',
      ),
      contentType: 'task',
      minutes: 20,
      what: say('You don’t need it to begin.', 'No los necesita para comenzar.'),
      link: '/enrollment/find-a-lab',
      isCheckedOff: true,
    },
    'meet-with-a-zelto-provider': {
      title: say('Meet with a Zelto provider', 'Reúnase con un proveedor de atención médica de Zelto'),
      contentType: 'task',
      minutes: 30,
      what: say('To talk about your treatment.', 'Para hablar de su tratamiento.'),
      link: '/enrollment/provider-visit',
      isCheckedOff: true,
    },
    [START_TREATMENT_ACTION]: {
      title: say('Start your treatment', 'Comience su tratamiento'),
      contentType: 'task',
      minutes: 1,
      what: say('Your care team is waiting for you.', 'Su equipo de atención le espera.'),
      link: '/enrollment/convert-to-patient',
    },
  }
  return Object.entries(actions).map(([slug, action]) => ({
    ...action,
    slug,
    id: actionIds[slug] ?? slug,
    label: say('Start', 'Comenzar'),
  }))
}

/** What applicants read while they wait for their treatment. */
export const enrollmentSeries = (say: Say): SeriesContent[] => [
  {
    id: seriesIds['get-started-with-zelto']!,
    title: say('Get started with Zelto', 'Comience con Zelto'),
    icon: 'course',
    actions: [
      {
        id: 'how-enrollment-works',
        title: say('How enrollment works', 'Cómo funciona la inscripción'),
        contentType: 'article',
        minutes: 2,
        link: '/discover/content/how-enrollment-works',
        label: say('Read', 'Leer'),
      },
    ],
  },
  {
    id: seriesIds['the-basics-of-blood-glucose']!,
    title: say('The basics of blood glucose', 'Lo básico de la glucosa en la sangre'),
    icon: 'course',
    actions: [
      {
        id: 'what-glucose-is',
        title: say('What glucose does in the body', 'Qué hace la glucosa en el cuerpo'),
        contentType: 'article',
        minutes: 3,
        link: '/discover/content/what-glucose-does',
        label: say('Read', 'Leer'),
      },
      {
        id: 'what-moves-glucose',
        title: say('What moves your fasting glucose', 'Qué influye en su glucosa en ayunas'),
        contentType: 'article',
        minutes: 3,
        link: '/discover/content/what-moves-your-fasting-glucose',
        label: say('Read', 'Leer'),
      },
    ],
  },
  {
    id: seriesIds['about-the-zelto-treatment']!,
    title: say('About the Zelto treatment', 'Sobre el tratamiento de Zelto'),
    icon: 'course',
    actions: [
      {
        id: 'your-first-month',
        title: say('What your first month looks like', 'Cómo será su primer mes'),
        contentType: 'article',
        minutes: 3,
        link: '/discover/content/your-first-month',
        label: say('Read', 'Leer'),
      },
    ],
  },
]
