using Dravon.UI;
using Kelmo.Utils.Localization;

namespace Kelmo.App;

/// <summary>
/// Half of the program is its voice. Where the machine has none for the chosen language, a parent reads so, once for each language, and where
/// the system offers one. Tests and tours, which keep nothing, aren't disturbed by it.
/// </summary>
public static class MissingVoice
{
    /// <summary>A child taps on and closes the message sooner.</summary>
    const float ReadingSeconds = 2;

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

    static readonly Term afterwards = new(" Depois, abra o Kelmo de novo.", " Then start Kelmo again.", " Después, abra Kelmo otra vez.");

    static readonly PerRun<Func<Task<bool>>> canSpeak = new(() => () => World.Current.Mixer.IsHeard && UserFiles.Folder is not null
        ? Sounds.CanSay(Texts.Get("tap-green"), (Tongue)LocalizationManager.Instance.CurrentLanguage)
        : Task.FromResult(true));

    /// <summary>Whether the chosen language has a voice here.</summary>
    public static ref Func<Task<bool>> CanSpeak => ref canSpeak.Value;

    /// <summary>Ends when there is nothing to read, or no longer. What nobody has read comes again at the next start.</summary>
    public static IEnumerator<Wait> Tell()
    {
        string told = $"told-of-no-voice-{LocalizationManager.Instance.CurrentLanguage}";
        if (Preferences.Has(told)) yield break;
        yield return Wait.Frame;                                      // who has just chosen the language gets the screen anew
        Task<bool> speaks = CanSpeak();
        yield return Wait.Until(() => speaks.IsCompleted && !PopupModal._isOpen && !World.Current.Scenes.IsLeaving);
        if (speaks.Result || World.Current.Preferences.IsFleeting) yield break;          // a full disk takes no speech either, and is told of
        World.Current.Log.Write($"There is no voice for {LocalizationManager.Instance.CurrentLanguage}");
        double since = Time.RealNow;
        PopupModal.Show(message.Now + afterwards.Now, null, new ModalButton("OK", () =>
        {
            if (Time.RealNow - since > ReadingSeconds) Preferences.SetInt(told, 1);
        }));
        yield return Wait.Until(() => !PopupModal._isOpen);
    }
}
