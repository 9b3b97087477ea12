namespace Kelmo.Games.PreciosoPresente;

/// <summary>Leads from the menu into the stable.</summary>
public class MainController : Component
{
    public void OnPlayClick() => Scenes.Load("GameObjectiveOne");
}

/// <summary>On the big present in the menu: who taps it plays too.</summary>
public sealed class OPP_MainController : MainController, IClickable
{
    void IClickable.OnClick(Pointer pointer) => OnPlayClick();
}
