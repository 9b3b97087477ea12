/// <summary>Turns some of the pictures round, so that a row of bushes doesn't look alike.</summary>
public sealed class SpriteFlipper : Component
{
    public Image[]? gfxSprites = [null!];

    int rng;

    protected override void OnFirstFrame()
    {
        foreach (Image sprite in gfxSprites ?? [])
        {
            rng = Chance.Whole(0, 2);
            if (rng == 1) sprite.Flip = !sprite.Flip;
        }
    }
}

/// <summary>Stays over or under the hero: a cloud, rain.</summary>
public sealed class SeekPlayer : Component
{
    public required SceneObject playerTransform;

    protected override void OnFrame() => Object.WorldPosition = Object.WorldPosition with { X = playerTransform.WorldPosition.X };
}

/// <summary>The doctor goes as he came: out of thin air.</summary>
public sealed class RavevodFade : Component
{
    public Animator? ravevodAnim;

    public void Fade()
    {
        if (ravevodAnim is null) return;
        ravevodAnim.SetLayerWeight(1, 1);
        ravevodAnim.SetTrigger("Vanish");
    }
}
