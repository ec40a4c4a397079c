/** The id of the only lab option for which the enrollment portal has a PDF. The others have a web page with a form. */
export const LAB_ORDER_OPTION = 'default_full_cost_zelto'
