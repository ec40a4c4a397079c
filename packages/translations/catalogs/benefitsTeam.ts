import { catalog } from '../catalog'

/** The page that thanks an employer. */
export const benefitsTeam = catalog({
  benefitsTeamTitle: [
    'Share your gratitude with your benefits team for providing Zelto at no cost to you!',
    '¡Agradezca a su equipo de beneficios por ofrecerle Zelto sin costo para usted!',
  ],
  benefitsTeamWins: [
    'Since you started the Zelto treatment, you may already have had some wins, small or large: greater energy, lower blood sugar, fewer medications or weight loss. You’re on a life-changing journey to a better future, and you’ve already learned so much about what it takes to get healthy.',
    'Desde que comenzó el tratamiento de Zelto, quizás ya haya tenido algunos logros, pequeños o grandes: más energía, menos azúcar en la sangre, menos medicamentos o pérdida de peso. Está en un camino hacia un futuro mejor que le cambiará la vida, y ya ha aprendido mucho sobre lo que hace falta para tener buena salud.',
  ],
  benefitsTeamNote: [
    "To show your appreciation for having Zelto in your life, we suggest sending an (anonymous) thank you note to your benefits team to share why you're thankful that your company has chosen to cover the cost of Zelto.",
    'Para mostrar cuánto valora tener Zelto en su vida, le sugerimos enviar una nota de agradecimiento (anónima) a su equipo de beneficios y contarle por qué agradece que su empresa haya decidido cubrir el costo de Zelto.',
  ],
  benefitsTeamGesture: [
    'This small gesture will go a long way towards ensuring full coverage for years to come.',
    'Este pequeño gesto ayudará mucho a que la cobertura siga siendo completa en los próximos años.',
  ],
  benefitsTeamCall: [
    'Send a thank you note to the benefits team that made it possible!',
    '¡Envíe una nota de agradecimiento al equipo de beneficios que lo hizo posible!',
  ],
  giveThanks: ['Give Thanks', 'Dar las gracias'],
  commentsAreAnonymous: ['(all comments are anonymous)', '(todos los comentarios son anónimos)'],
})
