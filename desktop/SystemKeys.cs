using System.Text;
using Kelmo.App;
using Microsoft.Identity.Client.Extensions.Msal;

namespace Kelmo.Desktop;

/// <summary>
/// The password in the system's own care: the keychain on macOS, the secret service on Linux, on Windows a file that only
/// its user's login opens.
/// </summary>
/// <param name="folder">Of the user's files; each has a password of its own.</param>
sealed class SystemKeys(string folder) : IKeyStore
{
    const string Program = "Kelmo";

    readonly Storage storage = Storage.Create(new StorageCreationPropertiesBuilder("password.key", folder)
        .WithMacKeyChain(Program, folder)
        .WithLinuxKeyring("kelmo.password", MsalCacheHelper.LinuxKeyRingDefaultCollection, Program, new("program", Program), new("folder", folder))
        .Build());

    public string? Read() => storage.ReadData() is { Length: > 0 } found ? Encoding.UTF8.GetString(found) : null;

    public void Write(string? secret)
    {
        if (secret is null) storage.Clear(ignoreExceptions: false);
        else storage.WriteData(Encoding.UTF8.GetBytes(secret));
    }
}
