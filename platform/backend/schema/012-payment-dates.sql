-- Without a date, nobody could tell two purchases of the same pack apart. Older payments stay without one.
ALTER TABLE payments ADD created_at timestamptz;
ALTER TABLE payments ALTER created_at SET DEFAULT now();
