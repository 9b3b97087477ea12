using Kelmo;
using Kelmo.Games.Generics;
using Settings;
using Settings.Audio;

namespace Painting;

/// <summary>
/// The child has finished, and its picture is shown to everybody. From here it can still go on painting, since a finger may have
/// slipped; else the party is held in what is seen here.
/// </summary>
/// <param name="picture">What the child has made, as it is now.</param>
/// <param name="stage">The land, the people and the picture among them.</param>
public sealed class Showing(Func<Picture> picture, Func<Picture, SceneObject[]> stage) : SceneObject("Showing", active: false)
{
    readonly AudioClip cheer = Sounds.Effect("cheer");

    SceneObject? shown;
    Picture? made;

    /// <summary>The party has its own music.</summary>
    public Action EndMusic { get; init; } = () =>
    {
        AudioHandler.instance?.StopMusic();
        GameStatus.instance?.DestroyMe();
    };

    /// <summary>Whether the party would take more than the picture that is shown, and who asks then: the child is back at its work meanwhile.</summary>
    public (Func<bool> IsNeeded, Action Ask)? Question { get; init; }

    /// <summary>Has the land and the people painted while the child is still at work.</summary>
    public void PaintAhead() => Scenes.PaintAhead(new SceneObject("Stage", scale: 1 / Camera.Zoom) { stage(Ui.Star) });       // as large as it will be on its canvas

    public void Open()
    {
        made = picture();
        shown = new SceneObject("Stage")
        {
            new SceneObject("Cover") { Ui.Dimmed() },                 // the finished picture lies behind, and fingers tap on
            stage(made),
            new SceneObject("Go on painting", at: Place.TopLeft(84, 82))
            {
                new PopIn(0.8f), new SceneObject("Brush") { new RoundButton(Icon.Brush, Apricot, Close, radius: 56) { Key = Key.Escape } },
            },
            new SceneObject("Party", at: WayOn.Corner) { new PopIn(1.6f), new WayOn(GoOn, at: default) },
        };
        Add(shown);
        Active = true;
        cheer.Play(0.6f);
    }

    void Close()
    {
        shown?.Destroy();
        Active = false;
    }

    void GoOn()
    {
        if (Question is not var (isNeeded, ask) || !isNeeded())
        {
            Celebrate();
            return;
        }
        Close();
        ask();
    }

    /// <summary>The party, with the picture that was shown last.</summary>
    public void Celebrate()
    {
        Picture made = this.made!;
        EndMusic();
        CongratulationsController.Show("GameSelection", last: scene => scene.Add(stage(made)));
    }
}
