namespace Kelmo.Games.DaveDozeza2;

/// <summary>What the two do to each other, and what flies between them.</summary>
public sealed class DG2_AnimationController : Component
{
    /// <summary>From the throw until the stone is there, and from the blow into the water until the wave is there.</summary>
    public const float ThrowSeconds = 0.3f, WaveSeconds = 0.5f;

    /// <summary>He staggers, and keeps his spear.</summary>
    public static readonly Gesture Staggers = Gesture.Hurt with { EmptyHands = false };

    static readonly Vector2 hand = Brook.David + new Vector2(84, 84), face = Brook.David + new Vector2(0, 120),
        target = Brook.Shield, shins = Brook.Goliath + new Vector2(-150, -50);

    static readonly Template stars = Bursts.Stars(1.6f), splash = Bursts.Water(1.5f), drops = Bursts.Water(0.8f);

    public required FigureView davi, golias;

    /// <summary>Goliath's own; and the air in front of everybody.</summary>
    public required SceneObject shield, air;

    readonly AudioClip water = Sounds.Effect("splash"), sling = Sounds.Effect("sling");

    /// <summary>What a stone had on it comes to who needs it: to David, or to Goliath.</summary>
    public void Bring(DG2_CardBehaviour card)
    {
        Vector2 from = card.Object.WorldPosition;
        if (card.IsGood) Fly(Pictures.Stone, from, hand, high: 20, seconds: 0.8f);
        else Fly(Pictures.SmallWave, from, shins, high: 110, seconds: 0.8f);
    }

    /// <param name="stones">Without any he throws what lies there, and it falls into the water.</param>
    public void PlayDaviThrowAnimation(int stones)
    {
        davi.Do(Gesture.Throw);
        sling.Play();
        for (int i = 0; i < stones; i++) Fly(Pictures.Stone, hand, target + new Vector2(0, 60 - 60 * i), high: 60, ThrowSeconds + 0.08f * i);
        if (stones == 0) Fly(Pictures.Pebble, hand, shins, high: 90, ThrowSeconds);
    }

    public void PlayGoliasGetHitAnimation() => golias.Do(Staggers);

    public void PlayGoliasHeadGetHitAnimation() => stars.Copy(air, target);

    public void PlayMissAnimation()
    {
        drops.Copy(air, shins);
        water.Play(0.5f);
    }

    /// <summary>He strikes the water with his spear.</summary>
    /// <param name="reaches">The wave is as high as David, else it is gone halfway.</param>
    public void PlayGoliasAttackAnimation(bool reaches)
    {
        golias.Do(Gesture.Strike);
        drops.Copy(air, shins);
        var wave = new Prop(Pictures.Wave, at: shins, scale: reaches ? 1 : 0.6f, name: "Wave");
        air.Add(wave);
        Vector2 end = Vector2.Lerp(shins, Brook.David + new Vector2(60, 0), reaches ? 1 : 0.5f);
        wave.MoveTo(end, WaveSeconds, Ease.Linear).Then(wave.Destroy);
        wave.ScaleTo(reaches ? 1.5f : 0.1f, WaveSeconds);
    }

    public void PlayDaviGetHitAnimation()
    {
        davi.Do(Gesture.Hurt);
        splash.Copy(air, face);
        water.Play();
    }

    public void PlayDaviStaysDryAnimation() => davi.Do(Gesture.Hop);

    /// <summary>He has had enough, and sits down. His shield falls into the water and floats to David, who will ride in it.</summary>
    public void PlayGoliasGivesUpAnimation()
    {
        golias.Do(Gesture.Sit);
        davi.Do(Gesture.Cheer);
        water.Play(0.5f);
        shield.ScaleTo(new Vector2(1.2f, 0.42f), 0.5f);
        shield.MoveTo(Brook.David + new Vector2(190, -130), 2.4f, Ease.OutSine);
    }

    void Fly(Picture picture, Vector2 from, Vector2 to, float high, float seconds)
    {
        var thing = new Prop(picture, at: from, name: "Flies");
        air.Add(thing);
        thing.JumpTo(to, high, seconds, Ease.Linear).Then(thing.Destroy);
    }
}
