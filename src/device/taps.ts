// Nothing to do on phones, where a tap always goes to the element that the finger has touched.
