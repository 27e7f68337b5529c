Console.WriteLine("The verbs are check, gallery, bench and bot.");
