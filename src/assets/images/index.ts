export const images = {
  not_found: require("./not-found.png"),
  loan: require("./loan.png"),
  credit: require("./credit.png"),
};

/** The qibla compass's needle; unturned it points to the top. */
export const IMCompassPointer = require("./compassPointer.png");
export const IMArrow = require("./arrow.png");
