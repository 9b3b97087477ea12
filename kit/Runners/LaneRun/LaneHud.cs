/*
 * Shows what LaneManager counts and keeps no count of its own: the manager calls in after each
 * change, and the numbers are written anew. Letters and stars fly in from the place where they
 * were taken. At a won game a white cover fades in, and only then does the manager's callback run.
 */
namespace Kelmo.Games.Generics;

/// <summary>Lives, letters and stars along the upper edge; and the white light at the end of a won game.</summary>
public sealed class LaneHud : Canvas
{
    const float LetterSize = 62, Apart = 74;

    readonly AudioClip m_lifeAudioClip = Sounds.Effect("heart-won"), m_finalSound = Sounds.Music("victory");
    readonly Tally lives = new(Ui.Heart, Place.TopLeft(200, 54), format: "D2");
    readonly Label m_score = new("00", Plate.Style);
    readonly FoundRow items;
    readonly Plate emblem;
    readonly StarFlight stars;
    readonly Cover whiteVictory = new();

    internal LaneHud(Picture[] letters, Action pause) : base("Hud")
    {
        items = new FoundRow(letters.Select(letter => Ui.Centred(letter, LetterSize)), Place.Top(54), Apart);
        emblem = new Plate(Icon.Star, m_score, Place.TopRight(104, 54));
        stars = new StarFlight(emblem) { Rings = false };
        // The board grows with the name: five letters give 5 * 74 + 26 = 396.
        var name = new Prop(Pen.Draw(pen => Wood.Box(pen, letters.Length * Apart + 26, 84, 30, Milk, 5, gleam: false)), Place.Top(54), name: "Name");
        Add([TopRow.Pause(pause), lives, name, items, emblem, new SceneObject("Stars") { stars }, whiteVictory]);
        Add(new Holder(m_lifeAudioClip, m_finalSound));
    }

    /// <summary>
    /// Lives below zero are shown as 00.
    /// </summary>
    internal void Show(int life) => lives.Count = Math.Max(0, life);

    /// <summary>A letter that was found flies from there into the name.</summary>
    internal void EnableCollectable(int letter, Vector2 from) => items.Find(letter - 1, from);

    /// <summary>
    /// Score must be raised before this call, since the text is read from it. The number of lives
    /// isn't touched here: on a level-up the manager calls Show afterwards.
    /// </summary>
    internal void AddStar(Vector2 from, bool isLevelUp)
    {
        stars.From(from);
        m_score.Text = $"{LaneManager.Score:00}";
        if (!isLevelUp) return;
        m_lifeAudioClip.Play();
        // Out in 0.1 and back in 0.4 seconds, so the blink ends together with the punch of 0.5.
        lives.FadeTo(0, 0.1f).Then(() => lives.FadeTo(1, 0.4f));
        lives.PunchScale(new Vector2(0.1f), 0.5f);
    }

    internal void DoWhiteTransition(Action onFadecompleted)
    {
        AudioController.Instance.Play(m_finalSound, AudioController.SoundType.Music);
        // Real time lets the light come even while the game stands still.
        whiteVictory.FadeTo(1, 2.5f).InRealTime().Then(onFadecompleted);
    }

    /// <summary>Has the sounds made ready with the scene.</summary>
    sealed class Holder(params AudioClip[] clips) : Component
    {
        public AudioClip[] Clips { get; } = clips;
    }
}
