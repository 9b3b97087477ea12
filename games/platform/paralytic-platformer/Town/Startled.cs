namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>Whoever the friends bump into gives a start, so that a small child sees what it was.</summary>
sealed class Startled : Component, IContactListener
{
    public void OnContactBegin(Collider other)
    {
        if (other.Object.Find<JCP_PlayerMovement>() is null) return;
        SceneObject look = Object.Children[0];
        look.PunchScale(new Vector2(0.35f) * look.Scale, 0.4f);
    }
}
