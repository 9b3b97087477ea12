namespace Kelmo.Games.EliasEliseu1;

/// <summary>A hand takes the shape to its outline, again and again.</summary>
public sealed class EE1_TutorialManager(SceneObject greenPiece, Vector2 outline) : Component
{
    protected override void OnCreated() => Object.Add(TutorialPage.Carry(greenPiece, outline));
}
