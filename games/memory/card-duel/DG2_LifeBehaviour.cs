namespace Kelmo.Games.DaveDozeza2;

/// <summary>One of Goliath's shields: whole, and slowly gone.</summary>
public sealed class DG2_LifeBehaviour : Component
{
    public bool IsEmpty { get; private set; }

    public void ChangeToEmptySprite() => IsEmpty = true;

    protected override void OnCreated() => Object.Add(new Fading(() => IsEmpty ? 1 : 0, Pictures.Shield, Pictures.LostShield) { Seconds = 1.5f });
}

/// <summary>All of them, before his head. The first one goes first, so that what is left stands on his side.</summary>
sealed class ShieldRow : SceneObject
{
    const float Distance = 46;

    readonly DG2_LifeBehaviour[] shields;

    public ShieldRow(int count, Place at) : base("Shields", at)
    {
        shields = [.. Enumerable.Range(0, count).Select(_ => new DG2_LifeBehaviour())];
        for (int i = 0; i < count; i++) Add(new SceneObject("Shield", at: (i * Distance, 0)) { shields[i] });
        Add(new Prop(Pictures.GoliathsHead, at: (count * Distance + 14, 0)));
    }

    public void Show(int left)
    {
        foreach (DG2_LifeBehaviour shield in shields.SkipLast(left)) shield.ChangeToEmptySprite();
    }
}
