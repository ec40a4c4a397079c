import { catalog } from '../../catalog'

/**
 * What the sample posts of EnrollmentCommunityScreen say, for screen readers: the writer's name, a colon, and the post. The
 * posts themselves are pictures of the English texts.
 */
export const communityPosts = catalog({
  communityPost1: [
    'Rosa M.: I took the stairs to the third floor today, and I was still talking when I got there. My granddaughter had to catch up with me!',
    'Rosa M.: Hoy subí por las escaleras hasta el tercer piso, y llegué todavía conversando. ¡Mi nieta tuvo que alcanzarme!',
  ],
  communityPost2: [
    'Walter B.: What do you all pack for a long day on the road? I drive for a living, and the shelves at the gas station aren’t much help.',
    'Walter B.: ¿Qué llevan de comer cuando pasan todo el día en la carretera? Soy chofer, y en las gasolineras no hay mucho de donde escoger.',
  ],
  communityPost3: [
    'Denise K.: Pizza night is back! Cauliflower crust, mozzarella, and mushrooms. Bake the crust first, then add the rest. The kids asked for seconds.',
    'Denise K.: ¡Volvió la noche de pizza! Masa de coliflor, mozzarella y champiñones. Primero se hornea la masa y luego se agrega lo demás. Los niños pidieron repetir.',
  ],
  communityPost4: [
    'Tomás R.: Some days I don’t feel like logging anything. Then I look back at my first week and remember why I started. One day at a time.',
    'Tomás R.: Hay días en que no tengo ganas de registrar nada. Entonces miro mi primera semana y recuerdo por qué empecé. Un día a la vez.',
  ],
  communityPost5: [
    'Alice P.: My first birthday party where I enjoyed the people more than the cake. I brought a cheese plate, and it was gone before the cake was.',
    'Alice P.: Mi primera fiesta de cumpleaños en la que disfruté más de la gente que del pastel. Llevé una tabla de quesos, y se acabó antes que el pastel.',
  ],
  communityPost6: [
    'Jerome H.: My sister is staying for a week, and she loves to bake. How do you turn down dessert without hurting anyone’s feelings?',
    'Jerome H.: Mi hermana se queda una semana con nosotros, y le encanta hornear. ¿Cómo rechazan ustedes un postre sin herir a nadie?',
  ],
  communityPost7: [
    'Mei L.: Zucchini noodles with pesto and grilled shrimp, on the table in 15 minutes. Pat the noodles dry first, or they turn watery.',
    'Mei L.: Fideos de calabacín con pesto y camarones a la parrilla, listos en 15 minutos. Antes hay que secar bien los fideos, o quedan aguados.',
  ],
  communityPost8: [
    'Sam D.: My neighbor and I walk after dinner now. We began with one lap around the block. Yesterday we lost track of time and did four.',
    'Sam D.: Ahora mi vecino y yo caminamos después de la cena. Empezamos con una vuelta a la manzana. Ayer se nos pasó el tiempo y dimos cuatro.',
  ],
  communityPost9: [
    'Grace O.: I cooked dinner at home every night this month. My husband never liked vegetables, and now he has a favorite: roasted broccoli!',
    'Grace O.: Este mes preparé la cena en casa todas las noches. A mi esposo nunca le gustaron las verduras, y ahora tiene una favorita: ¡el brócoli asado!',
  ],
})
