/*
 * Switches between three ready-made looks of the rooster, asleep, awake and with hidden head, by
 * turning one on and the others off. Look opens the eye for a moment and starts a timer that leads
 * back to Sleep; Crow and Hide stay until the next call.
 */
namespace Kelmo.Games.CardGridPairs;

/// <summary>Sleeps on the wall, and opens an eye whenever a card is turned.</summary>
public sealed class Rooster : SceneObject
{
    const float Curious = 1.3f;

    readonly SceneObject asleep, awake, hidden;
    readonly SceneObject cry = new Prop(Pictures.Crow, at: (-70, 70), scale: 0.7f, name: "Cry", active: false) { Angle = 180 };
    Tween? closing;

    public Rooster(Place at, float scale) : base("Rooster", at, scale)
    {
        asleep = Look(Animals.Rooster with { Temper = Temper.Asleep }, shown: true);
        awake = Look(Animals.Rooster, shown: false);
        hidden = Look(Pictures.Hidden, shown: false);
        Add(asleep);
        Add(awake);
        Add(hidden);
        Add(cry);
    }

    public void Look()
    {
        // Comes before the new timer, since Show stops the one held in closing. A second card
        // after one second thus gives the full 1.3 seconds again.
        Show(awake);
        closing = this.Later(Curious, Sleep);
    }

    public void Sleep()
    {
        // The cry is apart from the three looks, so Show leaves it alone; it is put out here.
        cry.Active = false;
        Show(asleep);
    }

    /// <summary>It is morning.</summary>
    public void Crow()
    {
        // Also stops a timer still running from Look, which would otherwise send him to sleep in
        // the middle of his crowing.
        Show(awake);
        cry.Active = true;
        this.PunchPosition(new Vector2(0, 26), 0.6f);
    }

    /// <summary>He doesn't want to see that the torch is out.</summary>
    public void Hide() => Show(hidden);

    void Show(SceneObject look)
    {
        closing?.Stop();
        foreach (SceneObject it in new[] { asleep, awake, hidden }) it.Active = it == look;
    }

    static SceneObject Look(Animal animal, bool shown) => new("Look", active: shown) { animal.View(flip: true) };
}
