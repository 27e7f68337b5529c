using System;
using System.IO;
using System.Security.Cryptography;
using System.Text;
using Microsoft.Build.Framework;
using Microsoft.Build.Utilities;

/// <summary>Locks a readable file with a key. The build compiles and runs this; the program only opens what it made.</summary>
public class EncryptText : Task
{
    [Required]
    public string Source { get; set; }

    [Required]
    public string Target { get; set; }

    [Required]
    public string Key { get; set; }

    public override bool Execute()
    {
        using (var sha = SHA256.Create())
        using (var aes = Aes.Create())
        {
            aes.Key = sha.ComputeHash(Encoding.UTF8.GetBytes(Key));
            aes.IV = new byte[16];
            byte[] plain = Encoding.UTF8.GetBytes(File.ReadAllText(Source));
            byte[] locked = aes.CreateEncryptor().TransformFinalBlock(plain, 0, plain.Length);
            File.WriteAllText(Target, Convert.ToBase64String(locked));
        }
        return true;
    }
}
