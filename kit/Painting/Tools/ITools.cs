namespace Drawing.Tools;

/// <summary>Wants to know when the child has taken another tool.</summary>
public interface ITools
{
    void OnToolChange();
}
