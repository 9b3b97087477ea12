using Dravon.UI;
using Kelmo.Utils.Localization;

namespace Kelmo.App;

/// <summary>
/// Half of the program is its voice. Where the machine has none for the chosen language, a parent reads so, once for each language, and where
/// the system offers one. Tests and tours, which keep nothing, aren't disturbed by it.
/// </summary>
/// <param name="isParentHere">Whether somebody looks on who reads, and types nothing.</param>
public sealed class MissingVoice(Func<bool> isParentHere) : Component
{
    /// <summary>First the screen is seen, and a family that is known goes on by itself.</summary>
    const float Patience = 3;

    static readonly Term message =
        OperatingSystem.IsWindows() ? new(
            "O Kelmo não consegue ler em voz alta: adicione uma voz em português em Configurações > Hora e idioma > Fala > Adicionar vozes.",
            "Kelmo can’t read aloud: please add an English voice in Settings > Time & language > Speech > Add voices.",
            "Kelmo no puede leer en voz alta: agregue una voz en español en Configuración > Hora e idioma > Voz > Agregar voces.")
        : OperatingSystem.IsMacOS() ? new(
            "O Kelmo não consegue ler em voz alta: adicione uma voz em português em Ajustes do Sistema > Acessibilidade > Conteúdo Falado.",
            "Kelmo can’t read aloud: please add an English voice in System Settings > Accessibility > Spoken Content (or Read & Speak).",
            "Kelmo no puede leer en voz alta: agregue una voz en español en Configuración del Sistema > Accesibilidad > Contenido leído.")
        : new(
            "O Kelmo não consegue ler em voz alta: instale o “espeak-ng” pela central de programas do sistema.",
            "Kelmo can’t read aloud: please install “espeak-ng” through the system’s software program.",
            "Kelmo no puede leer en voz alta: instale “espeak-ng” desde el centro de programas del sistema.");

    /// <summary>Whether the chosen language has a voice here.</summary>
    public Func<Task<bool>> CanSpeak { get; init; } = () => World.Current.Mixer.IsHeard && UserFiles.Folder is not null
        ? Sounds.CanSay(Texts.Get("tap-green"), (Tongue)LocalizationManager.Instance.CurrentLanguage)
        : Task.FromResult(true);

    protected override void OnFirstFrame() => Run(Tell());

    IEnumerator<Wait> Tell()
    {
        string told = $"told-of-no-voice-{LocalizationManager.Instance.CurrentLanguage}";
        if (Preferences.Has(told)) yield break;
        yield return Wait.Seconds(Patience);
        Task<bool> speaks = CanSpeak();
        yield return Wait.Until(() => speaks.IsCompleted && isParentHere() && !PopupModal._isOpen);
        if (speaks.Result || World.Current.Preferences.IsFleeting) yield break;          // a full disk takes no speech either, and is told of
        World.Current.Log.Write($"There is no voice for {LocalizationManager.Instance.CurrentLanguage}");
        PopupModal.Show(message.Now);
        Preferences.SetInt(told, 1);
    }
}
