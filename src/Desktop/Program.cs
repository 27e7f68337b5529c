Log.Written += (level, text) => Console.WriteLine($"{level}: {text}");
