// A phone gives a tap to what the finger has touched.
