namespace Kelmo.Games.OBomSamaritano2;

/// <summary>
/// A dark hollow in the rocks, and something large before it. While he hides there, no light falls into it; it goes on beside it, so
/// that one sees at any time whether a robber looks this way, also when he stands right beside the rock.
/// </summary>
sealed class HidingPlace : SceneObject
{
    readonly SceneObject hollow = new Prop(Pictures.Hollow, scale: GameScene.Large, order: GameScene.Shadow);

    /// <summary>Whoever stands with his whole body before the dark rock is hidden, also at its edge.</summary>
    const float Wide = 3.1f;

    public HidingPlace(char sign, float x) : base(Pictures.Hides[sign].Name, at: (x, Road.Ground))
    {
        Add(new BoxCollider(new Vector2(Wide, 2)) { IsSolid = false });
        Add(new WhenTouched(Enter) { Left = Leave });
        Add(hollow);
        Add(new Prop(Pictures.Dusk, scale: GameScene.Large, order: GameScene.InFront - 1));
        Add(new Prop(Pictures.Hides[sign].Look, at: (0, -0.42f), scale: 0.8f * GameScene.Large, order: GameScene.InFront));
    }

    void Enter()
    {
        OBS2_HideCollisions.Enter(this);
        hollow.Order = GameScene.Light + 1;
    }

    void Leave()
    {
        OBS2_HideCollisions.Leave();
        hollow.Order = GameScene.Shadow;
    }
}
