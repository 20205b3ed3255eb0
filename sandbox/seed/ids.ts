/** The seed's notable records, for route examples and tests. No id is used by two kinds of record. */
export const ids = {
  users: {
    fan: '10001',
    /** Works in the owner's shop. */
    tattooist: '10002',
    owner: '10003',
    staff: '10004',
    official: '10005',
    customerService: '10006',
    /** A gold medallist with the guarantee, who owns another shop. The fan follows her. */
    master: '10007',
    /** An approved tattooist without a shop, whom no persona follows. */
    freelancer: '10008',
    /** A tattooist without real-name approval. */
    unapproved: '10009',
    /** A tattooist whose yearly review is due. */
    lapsed: '10010',
    foreign: '10011',
    otherFan: '10012',
    noPhone: '10013',
    banned: '10014',
    closed: '10015',
    /** On every persona's black list. */
    blocked: '10016',
  },
  companies: { own: '2001', other: '2002', uncertified: '2006' },
  topics: { joined: '301', notJoined: '305', tattooistsOnly: '309' },
  interLocutions: { hot: '401', unanswered: '408' },
  feeds: {
    /** Nine pictures, tags, a mention, many likers and the full set of comments. */
    rich: 'feed-rich',
    longText: 'feed-long-text',
    textOnly: 'feed-text-only',
    onePicture: 'feed-one-picture',
    noComments: 'feed-no-comments',
    video: 'feed-video',
    wideVideo: 'feed-wide-video',
    circlePost: 'feed-circle-post',
    announcement: 'feed-announcement',
    consultation: 'feed-consultation',
    answer: 'feed-answer',
    work: 'feed-work',
    specialOffer: 'feed-special-offer',
    secondHand: 'feed-second-hand',
    byFan: 'feed-by-fan',
    byTattooist: 'feed-by-tattooist',
  },
  /** All on the rich post. */
  comments: {
    sixReplies: 'comment-six-replies',
    withPictures: 'comment-with-pictures',
    byFan: 'comment-by-fan',
  },
  products: { byTattooist: 'product-1', byMaster: 'product-2' },
  pictureSets: { byFan: 'set-1', private: 'set-2', featured: 'set-3', byTattooist: 'set-4', empty: 'set-5' },
  pictures: { inFanSet: 'set-1-pic-1', inFeaturedSet: 'set-3-pic-1' },
  /** The last three are the tattooist's. */
  manuscripts: {
    paid: 'manuscript-1',
    free: 'manuscript-2',
    soldOut: 'manuscript-23',
    inReview: 'manuscript-24',
    rejected: 'manuscript-25',
    offShelf: 'manuscript-26',
  },
} as const;
