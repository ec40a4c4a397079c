// Ids of the programme's own content. A build for another programme changes them here and nowhere else.

/** The article that introduces the skills. */
export const INTRODUCTORY_ARTICLE_ID = 'learn-about-zeltolife'
