/** The option of which the portal has made a lab order. The others have only a form. */
export const LAB_ORDER_OPTION = 'default_full_cost_zelto'
