using Events;
using Settings;
using Settings.Audio;

namespace Painting;

/// <summary>One of the week's drawings in the menu. It opens when it is in the middle.</summary>
/// <param name="themeId">Which of them, from 0.</param>
public sealed class ThemeButton(int themeId, Picture icon) : Component
{
    const float FadeSeconds = 1;

    public required GameEvents fadeEvent;

    public Button myButton = null!;

    public void SetInteractable(bool Interactable) => (myButton.Interactable, myButton.Key) = (Interactable, Interactable ? Key.Enter : Key.None);

    public void Play() => Run(Open());

    protected override void OnCreated()
    {
        myButton = new CardButton(icon, "", Sky, Play, width: 400, height: 286) { Once = true };
        Object.Add(myButton);
    }

    IEnumerator<Wait> Open()
    {
        AudioHandler.instance!.PlaySfx(1);
        fadeEvent.Raise();
        yield return Wait.Seconds(FadeSeconds);
        GameStatus status = GameStatus.instance!;
        status.SelectedTheme = themeId;
        GameLoader.instance!.LoadScene($"Aula {status.settings.SelectedWeek} Simple Drawing");
    }
}
