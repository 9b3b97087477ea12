namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>A hole in the field: dark, lit, or grown over with wheat or weeds.</summary>
public sealed class PJT1_HoleBehavior : Component
{
    static readonly Template stars = Bursts.Stars(), crumbs = Bursts.Of(9, 240, 1, Pictures.Crumb);

    readonly AudioClip wheat = Sounds.Effect("right"), weeds = Sounds.Effect("boing");

    public SceneObject Highlighted => Object.Child("Highlighted")!;

    /// <summary>Something grows here already.</summary>
    public bool CheckTrigo() => Object.Child("Trigo")!.Active || Object.Child("Joio")!.Active;

    public void ResetHole() => Show("Normal");

    public void Light() => Show("Highlighted");

    /// <summary>The child was first.</summary>
    public void Tap()
    {
        if (PJT1_GameManager.instance.LitHole != this) return;
        Grow("Trigo", wheat, stars);
        PJT1_GameManager.instance.Plant();
    }

    /// <summary>A sower was first.</summary>
    public void EnemyOver()
    {
        if (CheckTrigo()) return;
        Grow("Joio", weeds, crumbs);
        PJT1_GameManager.instance.Lose();
    }

    void Grow(string plant, AudioClip sound, Template burst)
    {
        Show(plant);
        sound.Play(0.7f);
        burst.Copy(at: Object.WorldPosition + new Vector2(0, 70));
        SceneObject stalks = Object.Child(plant)!.Child("Stalks")!;
        stalks.Scale = new Vector2(0.7f, 0);
        stalks.ScaleTo(Vector2.One, 0.5f, Ease.OutBack);
    }

    void Show(string look)
    {
        foreach (SceneObject child in Object.Children) child.Active = child.Name == look;
    }
}
