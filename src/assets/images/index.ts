export const images = {
  not_found: require("./not-found.png"),
  loan: require("./loan.png"),
  credit: require("./credit.png"),
};

/** The needle of the compass that shows the direction of prayer (qibla). Without a rotation it points up. */
export const IMCompassPointer = require("./compassPointer.png");
export const IMArrow = require("./arrow.png");
