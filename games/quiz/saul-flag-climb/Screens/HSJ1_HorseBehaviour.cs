/*
 * Moves the rider from his entry to the chosen level: a push starts him, the contact with "SOL"
 * stops him, and SelectLevel then runs Throw, which loads the level. Until that contact gallops
 * refuses a choice, and afterwards FirstOnly lets a single one through.
 */
namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>The rider: a push brings him in, a trigger "SOL" stops him, and then he throws his spear at the target that was chosen.</summary>
sealed class HSJ1_HorseBehaviour : Component, IContactListener
{
    const float Release = 0.3f, Flight = 1.5f, Hits = 1.3f, Looks = 1;

    readonly AudioClip passos = Sounds.Effect("gallop"), lanca = Sounds.Effect("hammer");
    readonly FirstOnly choice = new();
    bool gallops;

    public required SceneObject[] aimPositions;

    /// <summary>The spear beside him, until it flies.</summary>
    public required SceneObject Held { get; init; }

    /// <summary>He has stopped, and nothing is chosen yet.</summary>
    public bool CanChoose => Object is not null && !gallops && !choice.IsTaken;

    public void SelectLevel(int id)
    {
        // The order matters: a tap during the gallop must not use up the only choice.
        if (gallops || !choice.Take()) return;
        Run(Throw(id));
    }

    public void OnContactBegin(Collider other)
    {
        if (!gallops || other.Object.Tag != "SOL") return;
        gallops = false;
        // As strong as the push in OnCreated but the other way, so the two cancel out.
        Push(-100);
    }

    protected override void OnCreated()
    {
        gallops = true;
        Object.Add(new SoundWhile(passos, () => gallops) { Volume = 0.3f });
        Push(100);
    }

    void Push(float x) => Get<Body>().Push(new Vector2(x, 0) * Clock.PhysicsSeconds);

    IEnumerator<Wait> Throw(int id)
    {
        SceneObject look = Object.Child("Look")!;
        look.TurnTo(9, 0.2f).Then(() => look.TurnTo(-7, 0.12f).Then(() => look.TurnTo(0, 0.3f)));
        yield return Wait.Seconds(Release);
        Held.Active = false;
        Vector2 from = Held.WorldPosition, to = aimPositions[id - 1].WorldPosition;
        var flying = new Image(Pictures.Spear);
        var spear = new SceneObject("Flying spear", at: from, scale: Wall.Pixel, order: 3) { flying };
        Object.Scene!.Add(spear);
        spear.MoveTo(to - new Vector2(3, 0), Flight, Ease.OutCubic);
        // This is 0.2 seconds before the flight ends, but with OutCubic the spear has then covered
        // over 99 percent of its way.
        yield return Wait.Seconds(Hits);
        lanca.Play();
        flying.Picture = Pictures.HitSpear;
        aimPositions[id - 1].ShakePosition(0.12f, 0.5f);
        yield return Wait.Seconds(Looks);
        Scenes.Load($"Gameplay_{id}");
    }
}
